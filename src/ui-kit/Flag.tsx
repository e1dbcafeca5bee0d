/*
 * Picks the flag drawing for a language pair and hands it the remaining SVG props, such as width
 * and height. The lookup is a plain table, so nothing is computed from the code's text.
 */
import type { LanguagePairCode } from '@tavrel/models';
import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import { ChinaFlagSVG } from './drawings/ChinaFlagSVG';
import { DutchFlagSVG } from './drawings/DutchFlagSVG';
import { FrenchFlagSVG } from './drawings/FrenchFlagSVG';
import { GermanFlagSVG } from './drawings/GermanFlagSVG';
import { IsraelFlagSVG } from './drawings/IsraelFlagSVG';
import { ItalianFlagSVG } from './drawings/ItalianFlagSVG';
import { JapanFlagSVG } from './drawings/JapanFlagSVG';
import { KoreanFlagSVG } from './drawings/KoreanFlagSVG';
import { MexicoFlagSVG } from './drawings/MexicoFlagSVG';
import { PortugueseFlagSVG } from './drawings/PortugueseFlagSVG';
import { RussianFlagSVG } from './drawings/RussianFlagSVG';
import { SpainFlagSVG } from './drawings/SpainFlagSVG';
import { USFlagSVG } from './drawings/USFlagSVG';

/**
 * `Record` demands an entry for each pair code, so adding a code to the type fails to compile
 * until a flag is chosen here. Variants of one language have their own entries: es-ES gives Spain,
 * es-MX gives Mexico.
 */
const FLAGS: Record<LanguagePairCode, ComponentType<SvgProps>> = {
  'en-US_fr-FR': FrenchFlagSVG,
  'en-US_de-DE': GermanFlagSVG,
  'en-US_it-IT': ItalianFlagSVG,
  'en-US_ko-KR': KoreanFlagSVG,
  'en-US_pt-BR': PortugueseFlagSVG,
  'en-US_ru-RU': RussianFlagSVG,
  'en-US_es-ES': SpainFlagSVG,
  'en-US_es-MX': MexicoFlagSVG,
  'en-US_ja-JP': JapanFlagSVG,
  'en-US_zh-CN': ChinaFlagSVG,
  'en-US_nl-NL': DutchFlagSVG,
  'en-US_he-IL': IsraelFlagSVG,
  'en-US_en-US': USFlagSVG,
};

type Props = SvgProps & { langPairCode?: LanguagePairCode };

export const Flag = ({ langPairCode, ...drawingProps }: Props) => {
  // Stays undefined without a code, and also for a code that reaches here at run time but isn't in
  // the table; either way nothing is drawn, and no space is kept for the flag.
  const Drawing = langPairCode && FLAGS[langPairCode];
  return Drawing ? <Drawing {...drawingProps} /> : null;
};
