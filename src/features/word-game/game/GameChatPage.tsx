/*
 * Lays out the chat as a column: the close button, the scrolling messages, the bottom bar and an
 * overlaid panel, all moved together when the keyboard opens. Whenever the content of the chat
 * changes size, it scrolls to the end, so the newest entry comes into view.
 */
import { type ReactNode, useRef } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { globalStyles } from '#/ui-kit/globalStyles';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { GameCloseButton } from './GameCloseButton';

type Props = {
  children: ReactNode;
  bottomBar: ReactNode;
  /** Lies over the bottom bar. */
  panel: ReactNode;
  onClose: () => void;
};

/** The chat with the bot. Its cross stays in reach however far the chat has been scrolled. */
export const GameChatPage = ({ children, bottomBar, panel, onClose }: Props) => {
  // Null until the scroll view is mounted, hence the optional call when the content size changes.
  const chat = useRef<ScrollView>(null);
  // With the iOS behaviour 'position' the children sit in an inner view styled by
  // contentContainerStyle, so the page style is given twice to fill the height there too.
  return (
    <NotchAwareFullView
      topNotchBackgroundColor={palette.white}
      bottomNotchBackgroundColor={palette.catskill_white}
    >
      <KeyboardAvoidingView
        behavior={config.isIos ? 'position' : 'height'}
        style={styles.page}
        contentContainerStyle={styles.page}
      >
        <View style={styles.top}>
          <GameCloseButton onPress={onClose} />
        </View>
        <ScrollView
          ref={chat}
          contentContainerStyle={styles.chat}
          keyboardShouldPersistTaps="handled"
          onContentSizeChange={() => chat.current?.scrollToEnd({ animated: true })}
          style={styles.page}
        >
          {children}
        </ScrollView>
        <View style={styles.bar}>{bottomBar}</View>
        {panel}
      </KeyboardAvoidingView>
    </NotchAwareFullView>
  );
};

/**
 * The top row's zIndex of 9,999,999 beats the 9,999 and 999,999 of GamePanel, which keeps the
 * cross above an open panel.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  top: { zIndex: 9_999_999, paddingHorizontal: 15, paddingVertical: 6 },
  chat: { gap: 12, paddingHorizontal: 15, paddingTop: 6, paddingBottom: 30 },
  bar: {
    gap: 10,
    paddingHorizontal: 15,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: palette.grey_200,
    backgroundColor: palette.catskill_white,
    ...globalStyles.shadowLight,
  },
});
