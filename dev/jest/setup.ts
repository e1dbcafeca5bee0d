import './phoneStorage';
import 'react-native-gesture-handler/jestSetup';

// Events wait for seconds before they are sent, which would keep Jest waiting too.
jest.mock('#/platform/eventQueue', () => ({ createEventQueue: () => ({ add: jest.fn() }) }));
