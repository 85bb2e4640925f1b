import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { keepLayoutOfCoveredPages } from '#/platform/coveredPages';
import { loadFonts } from '#/platform/fonts';
import { Root } from '#/shell/start/Root';

keepLayoutOfCoveredPages();
loadFonts();

// The phones' own hosts ask for the app by this name, Expo's for "main".
AppRegistry.registerComponent('ZARer', () => Root);
registerRootComponent(Root);
