/*
 * Shows ProfileIconSvg with fullSizeIconPlaceholder set, handing on the props.
 */
import type { SvgProps } from 'react-native-svg';
import { ProfileIconSvg } from './ProfileIconSvg';

export const DefaultUserIconSVG = (props: SvgProps) => (
  <ProfileIconSvg fullSizeIconPlaceholder {...props} />
);
