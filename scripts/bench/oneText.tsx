import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

/** The least that an app can be: the floor for the start of the whole one. */
registerRootComponent(() => <Text testID="one-text">Hello</Text>);
