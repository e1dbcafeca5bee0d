/*
 * Draws the body of a guidance sheet: a heading over a short bulleted list, with its texts looked
 * up through `t` on each render. Looks shared with other sheets come from `guidanceStyles`, and
 * only the list's layout is set here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { palette } from '#/ui-kit/palette';
import { guidanceStyles } from './guidanceStyles';

/**
 * Each text key doubles as the React key of its row, so the entries must stay distinct.
 */
const points = [
  'PRONUNCIATION_SCREEN_GUIDANCE.point1',
  'PRONUNCIATION_SCREEN_GUIDANCE.point2',
  'PRONUNCIATION_SCREEN_GUIDANCE.point3',
] as const;

export const PronunciationUserGuidanceModalContent = () => (
  <View style={guidanceStyles.sheet}>
    <Text accessibilityRole="header" style={guidanceStyles.title}>
      {t('PRONUNCIATION_SCREEN_GUIDANCE.title')}
    </Text>
    <View style={styles.points}>
      {points.map((point) => (
        <View key={point} style={styles.point}>
          <View style={styles.bullet} />
          <Text style={[guidanceStyles.text, styles.text]}>{t(point)}</Text>
        </View>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  points: { alignSelf: 'center', gap: 12, maxWidth: 320 },
  point: { flexDirection: 'row', gap: 12 },
  bullet: {
    width: 8,
    height: 8,
    marginTop: 8,
    borderRadius: 4,
    backgroundColor: palette.pastel_green,
  },
  text: { flex: 1, textAlign: 'left' },
});
