/*
 * Maps a true-or-false question onto a row of two answer buttons, true first. The caller supplies
 * both callbacks and both tap colours; the lock after one press comes from AnswerButtons.
 */
import { t } from '#/texts/i18n';
import { AnswerButtons } from './AnswerButtons';

type Props = {
  onTrue: () => void;
  onFalse: () => void;
  trueOptionBackgroundColorOnTap: string;
  falseOptionBackgroundColorOnTap: string;
};

export const BooleanQuestionButtons = ({
  onTrue,
  onFalse,
  trueOptionBackgroundColorOnTap,
  falseOptionBackgroundColorOnTap,
}: Props) => (
  <AnswerButtons
    isRow
    answers={[
      { text: t('TRUE'), onPress: onTrue, colorOnTap: trueOptionBackgroundColorOnTap },
      { text: t('FALSE'), onPress: onFalse, colorOnTap: falseOptionBackgroundColorOnTap },
    ]}
  />
);
