import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { useLowerEdge } from '@/components/containers/useLowerEdge';
import { column } from '@/foundation/theme/column';
import { Theme } from '@/foundation/theme/Theme';
import { useHeaderAction } from '@/navigation';
import { useKeepAwake } from '@/platform/keepAwake';
import { useAppSelector } from '@/store';
import { isVisitRunning } from '@/store/virtual-visit/roomSlice';
import { Preview } from './Preview';
import { VideoCall } from './VideoCall';

/** Where a client gets ready for a virtual visit, and meets the provider. */
export default function VirtualVisitLandingScreen() {
  const isRunning = useAppSelector(isVisitRunning);
  const paddingBottom = useLowerEdge();
  useKeepAwake();

  useHeaderAction({
    left: isRunning
      ? {}
      : {
          icon: IconAssets.ic_left_arrow_blue,
          goTo: 'back',
          testId: 'virtualVisitLandingScreen_header_left_btn',
          label: 'Back',
          hint: 'Tap here to navigate to the consent',
        },
  });

  return (
    <ScrollContainerView style={styles.screen}>
      <View style={[styles.page, { paddingBottom }]}>
        {isRunning ? <VideoCall /> : <Preview />}
      </View>
    </ScrollContainerView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Theme.colors.background.secondary },
  page: { ...column, flexGrow: 1, gap: 20, padding: 20, paddingTop: 8 },
});
