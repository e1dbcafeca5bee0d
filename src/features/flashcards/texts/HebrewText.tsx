import { Text } from 'react-native';
import { getScriptTextStyle, type ScriptTextProps } from './wordTextStyles';

export const HebrewText = ({ text, style, containerStyle }: ScriptTextProps) => (
  <Text style={[getScriptTextStyle(style), containerStyle]}>{text}</Text>
);
