import type { StyleProp, ViewStyle } from 'react-native';
import { t } from '#/texts/i18n';
import { CardQuestion } from '../face/CardHeader';

type Props = {
  card: { writing_form?: string };
  textKey:
    | 'CARD_ALPHABET_TIP'
    | 'CARD_MISSINGLETTER_TIP'
    | 'CARD_SPELLING_TIP'
    | 'CARD_STROKE_ORDER_TIP';
  style?: StyleProp<ViewStyle>;
};

/** Some languages have several scripts: the question then names the one that is asked for. */
export const WritingQuestion = ({ card: { writing_form: writing }, textKey, style }: Props) => (
  <CardQuestion
    style={style}
    text={writing ? t(`${textKey}_WITH_WRITING`, { writing }) : t(textKey)}
  />
);
