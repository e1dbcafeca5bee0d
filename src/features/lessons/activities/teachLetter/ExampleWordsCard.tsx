import type { LetterSymbolAlphabetItem } from '@tavrel/models';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { Icon } from '#/ui-kit/Icon';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';
import { LessonAudioButton } from '../LessonAudioButton';
import { highlightSymbol } from './highlightSymbol';

type Props = {
  exampleWords?: LetterSymbolAlphabetItem['exampleWords'];
  symbol?: string;
  /** Called whenever the card opens or closes. */
  onInteraction?: () => void;
};

export const ExampleWordsCard = ({ exampleWords = [], symbol, onInteraction }: Props) => {
  const [isOpen, setIsOpen] = useState(false);
  if (exampleWords.length === 0) return null;

  return (
    <View style={styles.card}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityState={{ expanded: isOpen }}
        onPress={() => {
          setIsOpen(!isOpen);
          onInteraction?.();
        }}
        style={styles.header}
      >
        <Text style={styles.heading}>See/Listen it in a word</Text>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={20} color={palette.grey_600} />
      </TouchableOpacity>
      {isOpen ? (
        <ScrollView nestedScrollEnabled style={styles.words}>
          {exampleWords.map(({ audioUrl, translation, word }, position) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: the list stays as it is
              key={position}
              style={[styles.word, position > 0 && styles.divided]}
            >
              <LessonAudioButton path={audioUrl} scale={0.64} />
              <View style={styles.texts}>
                <Text style={styles.text}>
                  {highlightSymbol(word, symbol).map((piece, index) => (
                    // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of one word
                    <Text key={index} style={index % 2 === 1 && styles.symbol}>
                      {piece}
                    </Text>
                  ))}
                </Text>
                <Text style={styles.translation}>{translation}</Text>
              </View>
            </View>
          ))}
        </ScrollView>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: 14, backgroundColor: getColorWithAlpha(palette.light_orange, 0.5) },
  header: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 14,
  },
  heading: { color: palette.shark, fontFamily: config.font_medium, fontSize: MVS(16) },
  words: { maxHeight: 200, paddingHorizontal: 14 },
  word: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  divided: { borderTopWidth: 1, borderColor: palette.grey_200 },
  texts: { flex: 1 },
  text: {
    color: palette.shark,
    fontFamily: config.font,
    fontSize: MVS(17),
    lineHeight: MVS(24),
  },
  symbol: { color: palette.royal_blue, fontFamily: config.font_bold },
  translation: {
    color: palette.grey_600,
    fontFamily: config.font,
    fontSize: MVS(15),
    lineHeight: MVS(21),
  },
});
