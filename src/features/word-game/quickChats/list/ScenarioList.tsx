/*
 * Shows the scenarios of one tab as a scrolling list of cards, or a text suited to the tab when
 * there are none. Filtering and sorting are the caller's work; a tap hands back only the
 * scenario's id.
 */
import { FlatList, StyleSheet, Text } from 'react-native';
import type { QuickChatsScenarioListItem } from '#/state/quickChats';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { palette } from '#/ui-kit/palette';
import { getQuickChatScenarioIcon } from '../getQuickChatScenarioIcon';
import { PRACTICES_TO_MOVE } from './practicesToMove';
import { RoundedCardItem } from './RoundedCardItem';

/**
 * QuickChatsScreen uses these same words as tab keys and as the keys of its lists, so a new tab
 * has to be added there as well.
 */
export type ScenarioTab = 'default' | 'practiced';

const NoScenariosView = ({ type }: { type: ScenarioTab }) => (
  <Text style={styles.empty}>
    {t(
      type === 'practiced'
        ? 'QUICK_CHATS.noPracticedScenariosAvailable'
        : 'QUICK_CHATS.noScenariosAvailable',
    )}
  </Text>
);

type Props = {
  type: ScenarioTab;
  /**
   * Drawn in the given order. Ids must be unique, since they serve as the list's keys.
   */
  scenarios: readonly QuickChatsScenarioListItem[];
  onSelect: (scenarioId: number) => void;
};

/**
 * The badge tells the progress towards the other tab, so it appears only in the default one and
 * only for a count above 0: one practice reads 1/3, while 0 or a missing count gives none.
 */
export const ScenarioList = ({ type, scenarios, onSelect }: Props) => (
  <FlatList
    // Each tab begins at its top.
    key={type}
    data={scenarios}
    initialNumToRender={8}
    keyExtractor={({ id }) => String(id)}
    ListEmptyComponent={<NoScenariosView type={type} />}
    contentContainerStyle={styles.list}
    renderItem={({ item: { icon, id, practiced, summary, title } }) => (
      <RoundedCardItem
        Icon={getQuickChatScenarioIcon(icon)}
        title={title}
        subtitle={summary}
        subtitleStyle={styles.summary}
        style={styles.card}
        badge={type === 'default' && practiced ? `${practiced}/${PRACTICES_TO_MOVE}` : undefined}
        badgeColor="#87CEFA"
        onPress={() => onSelect(id)}
      />
    )}
  />
);

const styles = StyleSheet.create({
  list: { gap: 12, margin: 15, paddingBottom: 70 },
  card: { borderRadius: 16 },
  summary: { color: getColorWithAlpha(palette.shark, 0.8) },
  empty: {
    marginTop: 60,
    color: palette.gunpowder,
    fontFamily: config.font,
    fontSize: 17,
    lineHeight: 25,
    textAlign: 'center',
  },
});
