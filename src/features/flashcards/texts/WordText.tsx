import type { LanguageCode } from '@tavrel/models';
import { Text, type TextStyle } from 'react-native';
import { config } from '#/ui-kit/config';
import { HebrewText } from './HebrewText';
import { JapaneseText } from './JapaneseText';
import { MandarinText } from './MandarinText';
import type { ReadableTextProps } from './wordTextStyles';

export type WordTextProps = Omit<ReadableTextProps, 'hideReading'> & {
  languageCode: LanguageCode;
  hideLanguageReading?: boolean;
  isExtendedWord?: boolean;
};

/** These scripts have neither bold nor slanted forms that read well. */
const UPRIGHT_LANGUAGES: readonly string[] = ['ja-JP', 'ko-KR', 'zh-CN'];
const uprightStyle: TextStyle = {
  fontFamily: config.font,
  fontStyle: 'normal',
  fontWeight: '400',
};

/** Browsers would widen a row for a long Korean word, which they part only where nothing else helps. */
const koreanStyle = { wordWrap: 'anywhere' } as TextStyle;

/** A word or a piece of a sentence, drawn as its script asks for. */
export const WordText = ({
  languageCode,
  hideLanguageReading = false,
  isExtendedWord = false,
  ...props
}: WordTextProps) => {
  const { text, containerStyle } = props;
  const style = UPRIGHT_LANGUAGES.includes(languageCode)
    ? [props.style, uprightStyle]
    : props.style;
  switch (languageCode) {
    case 'ja-JP':
      return (
        <JapaneseText
          {...props}
          style={style}
          hideReading={hideLanguageReading}
          isReadingWholeWord={isExtendedWord}
        />
      );
    case 'zh-CN':
      return <MandarinText {...props} style={style} hideReading={hideLanguageReading} />;
    case 'he-IL':
      return <HebrewText text={text} style={style} containerStyle={containerStyle} />;
    case 'ko-KR':
      return <Text style={[style, koreanStyle, containerStyle]}>{text}</Text>;
    default:
      return <Text style={[style, containerStyle]}>{text}</Text>;
  }
};
