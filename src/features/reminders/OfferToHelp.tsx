import { KeyboardAvoidingView, ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { OfferHelpSVG } from '#/ui-kit/drawings/OfferHelpSVG';
import { palette } from '#/ui-kit/palette';
import { RoundCloseButton } from '#/ui-kit/RoundCloseButton';
import { StandardButton } from '#/ui-kit/StandardButton';
import { moderateScale, verticalScale } from '#/ui-kit/scaling';
import { TavrelModalWrapper } from '#/ui-kit/TavrelModalWrapper';

export type OfferToHelpParams = {
  onAccept: (email: string) => void;
  onDismiss: () => void;
};

type Props = {
  email: string;
  isBusy?: boolean;
  onChangeEmail: (email: string) => void;
  onAccept: () => void;
  onDismiss: () => void;
};

/** Asks for an interview, and for the address to which the invitation goes. */
export const OfferToHelp = ({
  email,
  isBusy = false,
  onChangeEmail,
  onAccept,
  onDismiss,
}: Props) => (
  <TavrelModalWrapper>
    {() => (
      <KeyboardAvoidingView behavior="position">
        <View style={styles.card}>
          <RoundCloseButton
            crossSize={12}
            testId="DismissNewSentenceNotificationButton"
            onPress={onDismiss}
          />
          <ScrollView
            bounces={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.content}
          >
            <OfferHelpSVG height={verticalScale(180)} />
            <Text accessibilityRole="header" style={styles.title}>
              {t('OFFER_TO_HELP.title')}
            </Text>
            <Text style={styles.paragraph}>{t('OFFER_TO_HELP.firstParagraph')}</Text>
            <Text style={styles.paragraph}>{t('OFFER_TO_HELP.secondParagraph')}</Text>
            <TextInput
              accessibilityLabel={t('OFFER_TO_HELP.secondParagraph')}
              autoCapitalize="none"
              autoCorrect={false}
              inputMode="email"
              style={styles.email}
              value={email}
              onChangeText={onChangeEmail}
            />
            <StandardButton
              text={t('OFFER_TO_HELP.button')}
              isLoading={isBusy}
              width="100%"
              color={palette.shark}
              fontSize={moderateScale(16)}
              outerStyle={styles.button}
              style={styles.buttonBody}
              onPress={onAccept}
            />
          </ScrollView>
        </View>
      </KeyboardAvoidingView>
    )}
  </TavrelModalWrapper>
);

const styles = StyleSheet.create({
  card: {
    width: Math.min(700, 0.95 * config.device_width),
    maxHeight: 0.94 * config.device_height,
    borderRadius: 16,
    backgroundColor: palette.white,
    overflow: 'hidden',
  },
  content: { alignItems: 'center', padding: moderateScale(20) },
  title: {
    marginTop: 8,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: moderateScale(24),
    textAlign: 'center',
  },
  paragraph: {
    marginTop: 10,
    color: palette.grey_600,
    fontFamily: config.font,
    fontSize: moderateScale(16),
    lineHeight: moderateScale(23),
    textAlign: 'center',
  },
  email: {
    width: '100%',
    height: 48,
    marginTop: 16,
    paddingHorizontal: 14,
    color: palette.shark,
    borderColor: palette.grey_400,
    borderRadius: 8,
    borderWidth: 1,
    fontFamily: config.font,
    fontSize: 16,
  },
  button: { width: '100%', marginTop: 16 },
  buttonBody: { height: verticalScale(50) },
});
