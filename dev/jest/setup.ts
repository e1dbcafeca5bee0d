import './phoneStorage';
import 'react-native-gesture-handler/jestSetup';

// The log gathers its lines for seconds before it sends them, which would keep Jest waiting.
jest.mock('#/platform/remoteLog', () => ({
  remoteLog: { debug: jest.fn(), warn: jest.fn(), error: jest.fn() },
}));
