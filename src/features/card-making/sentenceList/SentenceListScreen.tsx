/*
 * Shows a list of sentences and opens the picked one in the sentence picker. The route params
 * supply the list, while a state machine does the loading and the navigation. A press on a row
 * sends the sentence's id to the machine, and a cover lies over the list until loading ends.
 */
import type { AnySentence, LanguagePairCode } from '@tavrel/models';
import { useMachine } from '@xstate/react';
import { FlatList, StyleSheet, View } from 'react-native';
import { navigationApi } from '#/navigation/navigationApi';
import { t } from '#/texts/i18n';
import { LoadingCover } from '#/ui-kit/LoadingCover';
import { MainHeader } from '#/ui-kit/MainHeader';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { testIdProps } from '#/ui-kit/testIds';
import type { SentencePickerParams } from '../sentencePicker/sentencePickerContext';
import { SentenceItem } from './SentenceItem';
import { sentenceListMachine } from './sentenceListMachine';

type ContentProps = {
  headerText?: string;
  langPairCode: LanguagePairCode;
  sentences: AnySentence[];
  selectSentence: (sentenceId: string) => void;
};

/**
 * Takes everything through props and knows nothing of the machine. The default title is used when
 * headerText is undefined. Rows alternate by index: 0, 2 and 4 are light grey, 1 and 3 white.
 */
export const SentenceListScreenContent = ({
  headerText = t('CHOOSE_A_SENTENCE'),
  langPairCode,
  sentences,
  selectSentence,
}: ContentProps) => (
  <NotchAwareFullView>
    <MainHeader
      showBackButton
      backgroundColor={palette.white}
      text={headerText}
      routeName="SentenceList"
      useInsets={false}
      onBackOrCrossButtonPressed={navigationApi.goBack}
    />
    <FlatList
      data={sentences}
      keyExtractor={({ id }) => id}
      showsVerticalScrollIndicator={false}
      renderItem={({ item, index }) => (
        <SentenceItem
          sentence={item}
          langPairCode={langPairCode}
          selectSentence={selectSentence}
          backgroundColor={index % 2 === 0 ? palette.light_grey : palette.white}
        />
      )}
    />
  </NotchAwareFullView>
);

/**
 * The route supplies all that the list needs except selectSentence, which the screen makes itself.
 * The callback is split off from the rest, because it goes to the machine and not to the list.
 */
type Params = Omit<ContentProps, 'selectSentence'> & Pick<SentencePickerParams, 'afterAddCallback'>;

/** Lists sentences; the one that the learner picks opens with its words. */
export const SentenceListScreen = ({
  route: {
    params: { afterAddCallback, ...list },
  },
}: {
  route: { params: Params };
}) => {
  // The input is read once, when the machine is created. A different afterAddCallback in later
  // params would not reach a machine that is already running.
  const [snapshot, send] = useMachine(sentenceListMachine, { input: { afterAddCallback } });
  return (
    <View style={styles.screen} {...testIdProps('SentencesListScreen')}>
      <SentenceListScreenContent
        {...list}
        selectSentence={(sentenceId) => send({ type: 'SENTENCE_SELECTED', sentenceId })}
      />
      {snapshot.matches('loadingSentence') ? <LoadingCover /> : null}
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1 } });
