/*
 * Draws the sheet contents for quick chats: two that only show texts, and one that also lets the
 * learner switch its tip off. That checkbox keeps no state of its own: a tap dispatches to the
 * store, and the selector brings the stored value back into it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { store } from '#/state/store';
import { selectUserAppData, updateUserAppDataUpstream } from '#/state/userAppData';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { Markdown } from '#/ui-kit/Markdown';
import { palette } from '#/ui-kit/palette';
import { TavrelCheckbox } from '#/ui-kit/TavrelCheckbox';
import { guidanceStyles } from './guidanceStyles';

export const QuickChatsFirstSeenUserGuidance = () => (
  <View style={guidanceStyles.sheet}>
    <Text accessibilityRole="header" style={guidanceStyles.title}>
      {t('QUICK_CHATS.homeTileText')}
    </Text>
    <Text style={guidanceStyles.text}>{t('QUICK_CHATS.userGuidanceFirstSeen')}</Text>
  </View>
);

export const QuickChatsPracticedUserGuidance = () => (
  <View style={guidanceStyles.sheet}>
    <Text accessibilityRole="header" style={guidanceStyles.title}>
      {t('QUICK_CHATS.userGuidancePracticedTitle')}
    </Text>
    <Markdown styles={markdown}>{t('QUICK_CHATS.userGuidancePracticedMessage')}</Markdown>
  </View>
);

/**
 * Stores whichever state the box was given, so unticking it writes false and brings the tip's mark
 * back to unset.
 */
const dontShowAgain = (isChecked: boolean) =>
  store.dispatch(
    updateUserAppDataUpstream({ hasDismissedQuickChatsIncorrectlyPlacedWordTip: isChecked }),
  );

export const QuickChatsUserGuidanceForIncorrectlyPlacedWord = () => {
  // The mark may be missing from the user data, and the comparison with true below turns that into
  // an unticked box.
  const { hasDismissedQuickChatsIncorrectlyPlacedWordTip } = useSelector(selectUserAppData);
  return (
    <View style={guidanceStyles.sheet}>
      <Text style={guidanceStyles.text}>
        {t('QUICK_CHATS.userGuidanceForIncorrectlyPlacedWord')}
      </Text>
      <TavrelCheckbox
        label={t('DONT_SHOW_THIS_AGAIN')}
        value={hasDismissedQuickChatsIncorrectlyPlacedWordTip === true}
        onValueChange={dontShowAgain}
        style={styles.checkbox}
      />
    </View>
  );
};

const styles = StyleSheet.create({ checkbox: { alignSelf: 'center' } });

/**
 * Bold text gets its weight from the font family itself, so `fontWeight` is put back to normal
 * rather than asking for bold on top of it. Paragraphs have no top margin, which leaves the
 * sheet's own gap as the space under the title.
 */
const markdown = StyleSheet.create({
  body: guidanceStyles.text,
  paragraph: { justifyContent: 'center', marginTop: 0, marginBottom: 16 },
  textgroup: { textAlign: 'center' },
  strong: { color: palette.black, fontFamily: config.font_black, fontWeight: 'normal' },
});
