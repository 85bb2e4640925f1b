import { registerRootComponent } from 'expo';
import { Root } from '#/shell/start/Root';

registerRootComponent(Root);
