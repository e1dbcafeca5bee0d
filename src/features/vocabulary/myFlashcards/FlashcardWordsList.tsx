/*
 * Shows the learner's flashcard words in an endless list under a header. Until the welcome message
 * is dismissed the header shows it, afterwards an info tip, with a skeleton or an empty view below
 * when asked for. The parent decides on paging, loading and dismissal and passes them in as props.
 */
import type { MyFlashcardEntry } from '@tavrel/models';
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/i18n';
import { colorNames } from '#/ui-kit/colorNames';
import { InfoTip } from '#/ui-kit/InfoTip';
import { EndlessList } from '../wordLists/EndlessList';
import { FlashcardListSkeleton } from './FlashcardListSkeleton';
import { FlashcardWordListItem } from './FlashcardWordListItem';
import { NoFlashcardWordsFound } from './NoFlashcardWordsFound';
import { WelcomeMessage } from './WelcomeMessage';

type HeaderProps = {
  /**
   * Has an effect only while the welcome message is shown.
   */
  allowDismissingWelcomeMessage: boolean;
  hasDismissedMyFlashcardsWelcomeMessage: boolean;
  showLoadingSkelton: boolean;
  showNoFlashcardsView: boolean;
  onDismissWelcomeMessage: () => void;
  onPressCreateFlashcards: () => void;
};

type Props = HeaderProps & {
  data: readonly MyFlashcardEntry[];
  isRTLLanguage: boolean;
  loading: boolean;
  reachedEnd: boolean;
  onAudioPress: (learnText: string) => void;
  onEndReached: () => void;
};

/**
 * The skeleton and the empty view hang on separate flags, so the parent must not set both at once.
 */
const Header = (props: HeaderProps) => (
  <View>
    {props.hasDismissedMyFlashcardsWelcomeMessage ? (
      <InfoTip
        containerStyle={styles.tip}
        infoIconColor={colorNames.dusty_gray}
        infoIconSize={20}
        text={t('MY_FLASHCARDS.infoTipText')}
      />
    ) : (
      <WelcomeMessage
        enableDismiss={props.allowDismissingWelcomeMessage}
        onDismiss={props.onDismissWelcomeMessage}
      />
    )}
    {props.showLoadingSkelton ? <FlashcardListSkeleton /> : null}
    {props.showNoFlashcardsView ? (
      <NoFlashcardWordsFound onPressCreateFlashcards={props.onPressCreateFlashcards} />
    ) : null}
  </View>
);

export const FlashcardWordsList = ({
  data,
  isRTLLanguage,
  loading,
  reachedEnd,
  onAudioPress,
  onEndReached,
  ...header
}: Props) => {
  // The entries stay as they are while the list around them is drawn anew.
  const latestOnAudioPress = useRef(onAudioPress);
  // Written on each render, so rows drawn earlier still call the newest handler.
  latestOnAudioPress.current = onAudioPress;
  // Depends on the text direction alone. With onAudioPress as a dependency, a parent that passes a
  // new function each time would change renderItem on each render.
  const renderItem = useCallback(
    ({ item }: { item: MyFlashcardEntry }) => (
      <FlashcardWordListItem
        entry={item}
        isRTLLanguage={isRTLLanguage}
        onAudioPress={(learnText) => latestOnAudioPress.current(learnText)}
      />
    ),
    [isRTLLanguage],
  );
  return (
    <EndlessList
      data={data}
      ListHeaderComponent={<Header {...header} />}
      loading={loading}
      onEndReached={onEndReached}
      reachedEnd={reachedEnd}
      renderItem={renderItem}
      showsVerticalScrollIndicator
    />
  );
};

const styles = StyleSheet.create({ tip: { backgroundColor: colorNames.alabaster } });
