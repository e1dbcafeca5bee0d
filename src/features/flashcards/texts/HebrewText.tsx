import { StyleSheet, Text } from 'react-native';
import { getScriptTextStyle, type ScriptTextProps } from './wordTextStyles';

export const HebrewText = ({ text, style, containerStyle }: ScriptTextProps) => (
  <Text style={[getScriptTextStyle(style), styles.rightToLeft, containerStyle]}>{text}</Text>
);

// A comma with its blank stands by itself, and has no letter that tells its direction.
const styles = StyleSheet.create({ rightToLeft: { writingDirection: 'rtl' } });
