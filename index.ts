import { registerRootComponent } from 'expo';
import { App } from './src/shell/App';
import { drawPhoneFrame } from './src/shell/phoneFrame';

if (!drawPhoneFrame()) registerRootComponent(App);
