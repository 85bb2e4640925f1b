import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { Root } from '#/shell/start/Root';

// The phones' own hosts ask for the app by this name, Expo's for "main".
AppRegistry.registerComponent('ZARer', () => Root);
registerRootComponent(Root);
