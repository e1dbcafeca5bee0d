/*
 * Shows the sentences of a topic and starts the making of flashcards for the one that is pressed.
 * Everything it shows arrives in the route's parameters, so it loads nothing and has no waiting
 * state. A press passes the sentence, the language pair and the caller's callback on to
 * selectTopicSentence, which takes over from there.
 */
import type { LanguagePairCode, TopicSentenceWithFlashcardsCount } from '@tavrel/models';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { navigationApi } from '#/navigation/navigationApi';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { MainHeader } from '#/ui-kit/MainHeader';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { testIdProps } from '#/ui-kit/testIds';
import { selectTopicSentence } from './selectTopicSentence';
import { TopicSentenceItem } from './TopicSentenceItem';

export type TopicSentenceListParams = {
  langPairCode: LanguagePairCode;
  /**
   * May be empty; a short message then takes the place of the list.
   */
  sentences: TopicSentenceWithFlashcardsCount[];
  /**
   * Without it the header asks the learner to choose a sentence.
   */
  headerText?: string;
  /**
   * Not called here but handed on with the pressed sentence, to run once its flashcards have been
   * made.
   */
  afterAddCallback?: () => void;
};

/**
 * Rows alternate in colour by index: 0 is light grey, 1 white, 2 light grey again. The sentence id
 * serves as the list key, so ids must be unique within one list.
 */
export const TopicSentenceListScreen = ({
  route: {
    params: { afterAddCallback, headerText, langPairCode, sentences },
  },
}: {
  route: { params: TopicSentenceListParams };
}) => (
  <View style={styles.screen} {...testIdProps('TopicSentencesListScreen')}>
    <NotchAwareFullView>
      <MainHeader
        showBackButton
        backgroundColor={palette.white}
        routeName="TopicSentenceList"
        text={headerText ?? t('CHOOSE_A_SENTENCE')}
        useInsets={false}
        onBackOrCrossButtonPressed={navigationApi.goBack}
      />
      {sentences.length > 0 ? (
        <FlatList
          data={sentences}
          keyExtractor={({ id }) => id}
          style={styles.list}
          renderItem={({ item, index }) => (
            <TopicSentenceItem
              sentence={item}
              backgroundColor={index % 2 === 0 ? palette.light_grey : palette.white}
              onPress={() =>
                selectTopicSentence({ afterAddCallback, langPairCode, sentence: item })
              }
            />
          )}
        />
      ) : (
        <View style={styles.empty}>
          <Text style={styles.emptyText}>{t('NO_TOPIC_SENTENCES')}</Text>
        </View>
      )}
    </NotchAwareFullView>
  </View>
);

/**
 * The list's top border is the thinnest line the device can draw. The empty state fills the
 * remaining height so that its message sits in the middle.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: { borderTopColor: palette.silver, borderTopWidth: StyleSheet.hairlineWidth },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 40 },
  emptyText: {
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 16,
    textAlign: 'center',
  },
});
