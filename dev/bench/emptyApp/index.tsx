/*
 * Registers a root component that renders one fixed line of text.
 */
import { registerRootComponent } from 'expo';
import { Text, View } from 'react-native';

const EmptyApp = () => (
  <View>
    <Text>Nothing here</Text>
  </View>
);

registerRootComponent(EmptyApp);
