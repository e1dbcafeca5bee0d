/*
 * Shows a card for each supported topic and leaves all that follows a press to topicsMachine. The
 * screen only sends it events, for a chosen topic or for going back, and reads from its state
 * whether to cover the cards. The machine loads the sentences, opens the next screen or reports an
 * error, and then returns to the state in which a topic can be chosen.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { useMachine } from '@xstate/react';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { showEverydayTopicsUserGuidanceModalIfApplicable } from '#/modals/guidance/userGuidance';
import { t } from '#/texts/i18n';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { LoadingCover } from '#/ui-kit/LoadingCover';
import { MainHeader } from '#/ui-kit/MainHeader';
import { NotchAwareFullViewWithBackgroundShape } from '#/ui-kit/NotchAwareFullViewWithBackgroundShape';
import { palette } from '#/ui-kit/palette';
import { RightRoundedCardItem } from '#/ui-kit/RightRoundedCardItem';
import { getSupportedTopic } from './getSupportedTopic';
import { topicsMachine } from './topicsMachine';

/**
 * The topic ids are plain strings and may include some that this app does not know.
 */
type Props = { route: { params: { langPairCode: LanguagePairCode; topicIds: string[] } } };

/** Offers everyday situations, each with sentences to learn. */
export const TopicsScreen = ({
  route: {
    params: { langPairCode, topicIds },
  },
}: Props) => {
  // The input is read once, when the machine starts; a later change of the parameter would not
  // reach a machine that is already running.
  const [state, send] = useMachine(topicsMachine, { input: { langPairCode } });
  // An unknown id yields undefined, which becomes an empty array and vanishes in flatMap: two
  // known ids and one unknown make two cards. Sorting goes by the translated title, so the order
  // depends on the language of the app. As flatMap returns a new array, the sort leaves the
  // route's parameters as they were.
  const topics = topicIds
    .flatMap((topicId) => getSupportedTopic({ langPairCode, topicId }) ?? [])
    .sort((left, right) => (left.title < right.title ? -1 : 1));

  // Runs once, on mount. Whatever the call returns goes to React as the effect's cleanup.
  useEffect(() => showEverydayTopicsUserGuidanceModalIfApplicable(), []);

  // The cover comes last so that it lies over header and cards while sentences load. The machine
  // handles neither of the two events in that state, so a second press could not start another
  // load.
  return (
    <View style={styles.screen}>
      <NotchAwareFullViewWithBackgroundShape
        backgroundColor={palette.catskill_white}
        topNotchBackgroundColor={palette.white}
        testId="TopicsScreen"
      >
        <MainHeader
          showBackButton
          backgroundColor={palette.white}
          routeName="Topics"
          text={t('TOPICS')}
          useInsets={false}
          onBackOrCrossButtonPressed={() => send({ type: 'BACK' })}
        />
        <ScrollView contentContainerStyle={styles.cards} showsVerticalScrollIndicator={false}>
          {topics.map(({ Svg, subtitle, title, topicId }) => (
            <RightRoundedCardItem
              key={topicId}
              title={title}
              subtitle={subtitle}
              subtitleStyle={styles.subtitle}
              icon={<Svg width={80} height={80} />}
              langPairCode={langPairCode}
              testIdPrefix={topicId}
              onPress={() => send({ type: 'TOPIC_SELECTED', topicId })}
            />
          ))}
        </ScrollView>
      </NotchAwareFullViewWithBackgroundShape>
      {state.matches('loadingSentences') ? <LoadingCover /> : null}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // The cards' square ends lie beyond the edge.
  cards: { gap: 5, padding: 20, paddingLeft: 0 },
  subtitle: { color: getColorWithAlpha(palette.shark, 0.7) },
});
