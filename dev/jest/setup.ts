import './phoneStorage';
import 'react-native-gesture-handler/jestSetup';

// Events wait for seconds before they are sent, which would keep Jest waiting too.
jest.mock('#/platform/eventQueue', () => ({ createEventQueue: () => ({ add: jest.fn() }) }));

// The app adds these behind its first screen; a test may begin anywhere.
jest.mock('#/texts/firstTexts', () => ({
  firstTexts: {
    ...jest.requireActual('#/texts/firstTexts').firstTexts,
    ...jest.requireActual('#/texts/laterTexts').laterTexts,
  },
}));
