import { type StyleProp, Switch, type ViewStyle } from 'react-native';
import { config } from './config';
import { palette } from './palette';

type Props = {
  value: boolean;
  onValueChange: (value: boolean) => void;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
};

/** Browsers would give the thumb a green of their own. */
const browserLook: object = { activeThumbColor: palette.white };

/** The platform's own switch. */
export const Toggle = (props: Props) => (
  <Switch
    {...props}
    {...browserLook}
    trackColor={props.value ? { true: config.color_green } : undefined}
  />
);
