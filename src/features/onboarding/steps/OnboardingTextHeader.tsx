/*
 * Puts a title, marked as a header for screen readers, into the coloured onboarding header.
 */
import { Text, type TextStyle } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { OnboardingHeader } from './OnboardingHeader';

type Props = {
  backgroundColor: string;
  text: string;
};

/**
 * Exported on its own, so a title outside this component can look the same. The line height is 1.5
 * times the font size.
 */
export const onboardingScreenTitleStyle: TextStyle = {
  color: palette.shark,
  fontFamily: config.font_bold,
  fontSize: 30,
  letterSpacing: 0.2,
  lineHeight: 45,
};

export const OnboardingTextHeader = ({ backgroundColor, text }: Props) => (
  <OnboardingHeader backgroundColor={backgroundColor}>
    <Text accessibilityRole="header" style={onboardingScreenTitleStyle}>
      {text}
    </Text>
  </OnboardingHeader>
);
