import type { LanguagePairCode } from '@tavrel/models';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ImgLoader } from '#/images/ImgLoader';
import { Gradient } from '#/platform/Gradient';

type Props = { source: string; opacity: number; height: number; style?: StyleProp<ViewStyle> };

const TOP = { x: 0.5, y: 0 };
const BOTTOM = { x: 0.5, y: 1 };
const DARKENING = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.95)'];

/** The sixth set of English speakers who learn Hebrew has kept its older picture. */
export const getSetPictureName = (set: number | string, langPairCode: LanguagePairCode): string =>
  `base_vocab_set_${set}${langPairCode === 'en-US_he-IL' && Number(set) === 6 ? '_old' : ''}`;

/** The picture of a set, darkened towards the text at its bottom. */
export const SetBanner = ({ source, opacity, height, style }: Props) => (
  <View style={[StyleSheet.absoluteFill, style]}>
    <ImgLoader source={source} style={[styles.picture, { height, opacity }]} />
    <Gradient colors={DARKENING} start={TOP} end={BOTTOM} style={StyleSheet.absoluteFill} />
  </View>
);

const styles = StyleSheet.create({ picture: { width: '100%' } });
