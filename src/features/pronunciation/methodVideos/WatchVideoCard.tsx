/*
 * Shows a pressable card that invites the learner to watch a video, with an icon, a short prompt
 * and the title. Presses and closing are handed to CardItem.
 */
import type { TheMethodVideo } from '@tavrel/models';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { t } from '#/texts/i18n';
import { CardItem } from '#/ui-kit/CardItem';
import { config } from '#/ui-kit/config';
import { VideoTaskIconSvg } from '#/ui-kit/drawings/VideoTaskIconSvg';
import { palette } from '#/ui-kit/palette';

type Props = {
  /**
   * Only the title is read, so a caller needs no complete video.
   */
  video: Pick<TheMethodVideo, 'title'>;
  onPress: () => void;
  /**
   * Passed on as it is, undefined when the caller gives none.
   */
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
};

export const WatchVideoIcon = () => <VideoTaskIconSvg width={52} />;

export const WatchVideoCard = ({ video, onPress, onClose, style }: Props) => (
  <CardItem onClose={onClose} onPress={onPress} style={style} testId="WatchVideoCard">
    <WatchVideoIcon />
    <View style={styles.column}>
      <Text style={styles.prompt}>{t('WATCH_THE_VIDEO')}</Text>
      <Text numberOfLines={1} style={styles.title}>
        {video.title}
      </Text>
    </View>
  </CardItem>
);

/**
 * The column is 45 high and holds two texts, which is why the title is cut to one line.
 */
const styles = StyleSheet.create({
  column: { flex: 1, justifyContent: 'space-evenly', height: 45, marginLeft: 12 },
  prompt: { color: palette.boulder, fontFamily: config.font_medium, fontSize: 12 },
  title: { color: palette.shark, fontFamily: config.font_medium, fontSize: 16 },
});
