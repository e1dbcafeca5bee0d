/*
 * Introduces the fluency questions with a drawing, a text in two parts and a button that leads on.
 * The first part names the language being learned, derived from the language pair; the second
 * takes no values. There is no state, and moving on is left to onNext.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { StyleSheet, View } from 'react-native';
import { getTranslatedLearnLanguage } from '#/texts/getTranslatedLearnLanguage';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { UserFluencyGoalsSVG } from '#/ui-kit/drawings/UserFluencyGoalsSVG';
import { MediumAndBoldText } from '#/ui-kit/MediumAndBoldText';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { TextButton } from '#/ui-kit/TextButton';

type Props = {
  langPairCode: LanguagePairCode;
  onNext: () => void;
};

/**
 * The two texts are passed as separate parts, so that MediumAndBoldText can style them
 * differently.
 */
export const FluencyGoalsIntroScreenContent = ({ langPairCode, onNext }: Props) => (
  <NotchAwareFullView>
    <View style={styles.middle}>
      <UserFluencyGoalsSVG />
      <MediumAndBoldText
        basicText={styles.text}
        text={[
          t('FLUENCY_GOALS_INTRO_TEXT.1', { language: getTranslatedLearnLanguage(langPairCode) }),
          t('FLUENCY_GOALS_INTRO_TEXT.2'),
        ]}
      />
    </View>
    <TextButton
      text={t('LETS_GO')}
      onPress={onNext}
      style={styles.button}
      fontStyle={styles.buttonText}
      testId="NextButton"
    />
  </NotchAwareFullView>
);

/**
 * The middle takes all the height that is left, which keeps the button at the bottom.
 */
const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 28, padding: 28 },
  text: { color: palette.gunpowder, fontSize: 18, lineHeight: 27, textAlign: 'center' },
  button: { alignSelf: 'center', height: 42, marginBottom: 16, paddingVertical: 0 },
  buttonText: { fontFamily: config.font_black, fontSize: 22 },
});
