/*
 * Lists the incomplete sets as cards and ends with a note on how many more there are. Which set is
 * open follows from the order of the array alone, so the caller has to pass the sets sorted. The
 * list has no state; animatedValue and dismissableVocabSet go on to the cards, where the lock of
 * the next set fades.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { type Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { navigationApi } from '#/navigation/navigationApi';
import type { BaseVocabSet } from '#/state/learn';
import { t } from '#/texts/i18n';
import { InfoItem } from '#/ui-kit/InfoItem';
import { BaseVocabSetCard } from './BaseVocabSetCard';
import { getSetPictureName } from './SetBanner';

type Props = {
  animatedValue: Animated.Value;
  /**
   * The set being celebrated, or 0 for none. Anything but 0 locks the first card too, which gives
   * it the lock that the dismissal then fades out.
   */
  dismissableVocabSet: number;
  incompleteBaseVocabSets: readonly BaseVocabSet[];
  /** The words of a set then lead to sentences. */
  isGrammarWorkflow: boolean;
  /** Counts the sets that aren't loaded too. */
  totalIncompleteSetCount: number;
  hideMoreSetsInfoItem?: boolean;
  style?: StyleProp<ViewStyle>;
  langPairCode: LanguagePairCode;
};

/** The sets in their order: only the first one is open, and none while another is celebrated. */
export const BaseVocabSetsList = ({
  animatedValue,
  dismissableVocabSet,
  incompleteBaseVocabSets,
  isGrammarWorkflow,
  totalIncompleteSetCount,
  hideMoreSetsInfoItem = false,
  style,
  langPairCode,
}: Props) => {
  // The sets that have no card here: with 10 incomplete sets and 3 of them loaded, the note speaks
  // of 7 more. At 0 it takes the other text.
  const remaining = totalIncompleteSetCount - incompleteBaseVocabSets.length;
  return (
    <View style={[styles.list, style]}>
      {incompleteBaseVocabSets.map((set, index) => (
        <BaseVocabSetCard
          key={set.set_id}
          animatedValue={animatedValue}
          dismissableVocabSet={dismissableVocabSet}
          imgSource={getSetPictureName(set.set_id, langPairCode)}
          isLocked={dismissableVocabSet !== 0 || index > 0}
          onPress={() =>
            navigationApi.navigate('SingleBaseVocabSetViewer', { isGrammarWorkflow, set })
          }
          set={set}
          setTitle={t('VOCAB_TAB.SET_TITLE', { level: set.set_id })}
        />
      ))}
      {hideMoreSetsInfoItem ? null : (
        <InfoItem
          text={
            remaining > 0
              ? t('VOCAB_TAB.UNLOCK_INCOMPLETE_SETS_NOTIFICATION_MORE_SETS', { count: remaining })
              : t('VOCAB_TAB.UNLOCK_INCOMPLETE_SETS_NOTIFICATION_NO_SETS')
          }
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ list: { alignItems: 'center', gap: 10 } });
