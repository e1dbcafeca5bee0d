/*
 * Draws a vocabulary set as a banner with its title, which opens the set when pressed unless it is
 * locked. While the set before it is being celebrated, the lock fades and shrinks along with
 * animatedValue, so the card looks open by the time the celebration is gone.
 */
import { Animated, Pressable, StyleSheet, Text, View } from 'react-native';
import { ImgLoader } from '#/images/ImgLoader';
import type { BaseVocabSet } from '#/state/learn';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { scale } from '#/ui-kit/scaling';
import { testIdProps } from '#/ui-kit/testIds';
import { SetBanner } from './SetBanner';

type Props = {
  /** How far the dismissal of a celebration has come, from 0 to 1. */
  animatedValue: Animated.Value;
  /** The set whose completion is being celebrated, 0 for none. */
  dismissableVocabSet: number;
  imgSource: string;
  /**
   * Disables the press, dims the banner and puts a lock before the title.
   */
  isLocked: boolean;
  onPress: () => void;
  set: BaseVocabSet;
  setTitle: string;
};

const LOCK_SIZE = 18;

export const BaseVocabSetCard = ({
  animatedValue,
  dismissableVocabSet,
  imgSource,
  isLocked,
  onPress,
  set,
  setTitle,
}: Props) => {
  // Holds for the set right after the celebrated one: with 4 celebrated, that is set 5. The test
  // for 0 is needed because 0 + 1 would otherwise pick set 1 when nothing is celebrated. The ID is
  // converted since the comparison is strict.
  const isAboutToOpen = dismissableVocabSet !== 0 && Number(set.set_id) === dismissableVocabSet + 1;
  // Runs opposite to animatedValue, from start down to 0. Halfway, at 0.5, the lock has an opacity
  // of 0.5 and a width of 9.
  const fadeFrom = (start: number) =>
    animatedValue.interpolate({ inputRange: [0, 1], outputRange: [start, 0] });
  return (
    <Pressable
      accessibilityLabel={setTitle}
      accessibilityRole="button"
      disabled={isLocked}
      onPress={onPress}
      {...testIdProps(`${isLocked ? 'Locked' : 'Unlocked'}VocabSet`)}
    >
      <View style={styles.card} {...testIdProps(`BaseVocabSet-${set.set_id}`)}>
        <SetBanner source={imgSource} height={HEIGHT} opacity={isLocked ? 0.75 : 1} />
        <View style={styles.title}>
          {isLocked ? (
            <Animated.View
              style={[
                styles.lock,
                isAboutToOpen && { opacity: fadeFrom(1), width: fadeFrom(LOCK_SIZE) },
              ]}
              {...testIdProps('LockIcon')}
            >
              <ImgLoader source="lock" width={LOCK_SIZE} height={LOCK_SIZE} resizeMode="contain" />
            </Animated.View>
          ) : null}
          <Text style={styles.titleText}>{setTitle}</Text>
        </View>
      </View>
    </Pressable>
  );
};

/**
 * Declared below the component that uses it, which works because it is read on rendering, after
 * the module has loaded.
 */
const HEIGHT = scale(115);

const styles = StyleSheet.create({
  card: {
    justifyContent: 'flex-end',
    overflow: 'hidden',
    width: scale(335),
    height: HEIGHT,
    backgroundColor: palette.white,
    borderRadius: 8,
  },
  title: { flexDirection: 'row', alignItems: 'center', padding: 15 },
  lock: { overflow: 'hidden', width: LOCK_SIZE, height: LOCK_SIZE, marginRight: 8 },
  titleText: { color: palette.white, fontFamily: config.font_bold, fontSize: scale(20) },
});
