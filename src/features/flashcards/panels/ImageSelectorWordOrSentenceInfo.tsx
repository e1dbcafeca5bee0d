/*
 * Shows the word or sentence word that a picture is being chosen for, in a scrolling area below an
 * optional component that stays in place. The outer component checks its input and passes the rest
 * on to Panel, which picks the view by the kind of word.
 */
import type { AnySentence, SentenceWord, WordEntry } from '@tavrel/models';
import { isSentenceWord } from '@tavrel/models/sentenceWords';
import { isWordEntry } from '@tavrel/models/words';
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { SentenceWordInfo } from './SentenceWordInfo';
import { WordEntryInfo } from './WordEntryInfo';
import { WordInfo } from './WordInfo';
import type { WordRecord } from './wordRecord';

type PanelProps = {
  word?: WordEntry | SentenceWord | WordRecord;
  sentence?: AnySentence;
  autoPlay?: boolean;
  isRTLLanguage?: boolean;
  shouldMatchExactText?: boolean;
};

type Props = PanelProps & {
  underHeaderComponent?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
};

const Panel = ({ word, sentence, autoPlay, isRTLLanguage, shouldMatchExactText }: PanelProps) => {
  // A sentence alone passes the check below but draws nothing here.
  if (!word) return null;
  if (isWordEntry(word)) {
    return <WordEntryInfo isNewSelector isRTLLanguage={isRTLLanguage} wordEntry={word} />;
  }
  // Only this view takes the sentence; the others work from the word alone.
  if (isSentenceWord(word)) {
    return (
      <SentenceWordInfo
        autoPlay={autoPlay}
        isRTLLanguage={isRTLLanguage}
        sentence={sentence}
        shouldMatchExactText={shouldMatchExactText}
        word={word}
      />
    );
  }
  // Both checks above have narrowed the type, so what remains is a WordRecord.
  return <WordInfo autoPlay={autoPlay} isRTLLanguage={isRTLLanguage} word={word} />;
};

/** What the pictures below are chosen for. */
export const ImageSelectorWordOrSentenceInfo = ({
  underHeaderComponent,
  containerStyle,
  ...panel
}: Props) => {
  // Thrown while rendering, so an owner must have one of the two before it mounts this.
  if (!panel.sentence && !panel.word) throw new Error('No sentence or word specified');
  return (
    <View style={containerStyle}>
      {underHeaderComponent}
      <ScrollView bounces={false}>
        <Panel {...panel} />
      </ScrollView>
    </View>
  );
};
