/*
 * Registers a one-screen app inside the store, safe area and navigation providers. The start
 * benchmark builds it and divides the time of Home by its time, so anything added here loosens
 * that limit. Its one line of text is what the benchmark waits for.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { registerRootComponent } from 'expo';
import { Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';

/**
 * Hands back the state it was given, so no action changes it.
 */
const store = legacy_createStore((state: object = {}) => state);
const Stack = createStackNavigator();

const Home = () => (
  <View>
    <Text>Nothing here</Text>
  </View>
);

/** What the app is built on, without the app. */
const BareApp = () => (
  <Provider store={store}>
    <SafeAreaProvider>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Home" component={Home} />
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>
  </Provider>
);

registerRootComponent(BareApp);
