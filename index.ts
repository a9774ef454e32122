import { registerRootComponent } from 'expo';
import { enableScreens } from 'react-native-screens';
import { App } from './src/shell/App';

// Without it a browser keeps the screens of other tabs visible below the one in front.
enableScreens(true);

registerRootComponent(App);
