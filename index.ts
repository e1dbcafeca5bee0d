import 'react-native-gesture-handler';
import { startApp } from '#/app-shell/startApp';

startApp();
