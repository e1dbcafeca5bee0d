/*
 * Shows the sentences of a tab as an endless list, or a short text when there are none. The list
 * keeps no data itself: pages, loading state and end come in as props, and the end of the list and
 * presses go out as callbacks.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { colorNames } from '#/ui-kit/colorNames';
import { globalStyles } from '#/ui-kit/globalStyles';
import { palette } from '#/ui-kit/palette';
import { EndlessList } from '../wordLists/EndlessList';
import { QELBootcampSentenceComponent } from './QELBootcampSentenceComponent';
import type { CoachingSentence } from './qelBootcampContext';

type Props = {
  sentences: readonly CoachingSentence[];
  loading: boolean;
  reachedEnd: boolean;
  isRTLLanguage: boolean;
  /**
   * Left undefined, it gives way to the general text; an empty string would not.
   */
  noSentencesText?: string;
  onEndReached: () => void;
  onPressSentence: (sentenceId: string) => void;
  onLongPressSentence?: (sentenceId: string) => void;
};

/**
 * The default is evaluated on each render that lacks a text, so it is translated at that time and
 * not when the module loads.
 */
const NoSentencesView = ({ text = t('QEL_BOOTCAMP_NO_AVAILABLE_SENTENCES') }) => (
  <View style={styles.noSentences}>
    <Text style={globalStyles.text.p}>{text}</Text>
  </View>
);

/** The sentences of one tab. */
export const SentencesList = ({
  sentences,
  loading,
  reachedEnd,
  isRTLLanguage,
  noSentencesText,
  onEndReached,
  onPressSentence,
  onLongPressSentence,
}: Props) =>
  sentences.length === 0 && !loading ? (
    <NoSentencesView text={noSentencesText} />
  ) : (
    <EndlessList
      data={sentences}
      loading={loading}
      onEndReached={onEndReached}
      reachedEnd={reachedEnd}
      renderItem={({ item, index }) => (
        <QELBootcampSentenceComponent
          sentence={item}
          isRTLLanguage={isRTLLanguage}
          style={{ backgroundColor: index % 2 === 0 ? colorNames.alabaster : palette.white }}
          onPress={onPressSentence}
          onLongPress={onLongPressSentence}
        />
      )}
      showsVerticalScrollIndicator={false}
      style={styles.list}
    />
  );

/**
 * Both views take the free height, which centres the text in the space that the list would fill.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  noSentences: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 30 },
});
