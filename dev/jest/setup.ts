import './phoneStorage';
import 'react-native-gesture-handler/jestSetup';
