import { StyleSheet, View } from 'react-native';
import { TAB_BAR_ROOM } from '@/foundation/theme/tabBarRoom';
import { Theme } from '@/foundation/theme/Theme';
import VirtualVisitLandingScreen from '../room/VirtualVisitLandingScreen';

/** The way into a visit's room, on a route that leaves the tab bar standing. */
export default function VisitRoom() {
  return (
    <View style={styles.page}>
      <VirtualVisitLandingScreen />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    paddingBottom: TAB_BAR_ROOM,
    backgroundColor: Theme.colors.background.secondary,
  },
});
