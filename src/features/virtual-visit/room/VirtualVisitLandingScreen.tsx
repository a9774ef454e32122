import { useNavigationState, useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { IconAssets } from '@/components/assets';
import { PageColumn } from '@/components/containers/PageColumn';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { Theme } from '@/foundation/theme/Theme';
import { useHeaderAction } from '@/navigation';
import { useKeepAwake } from '@/platform/keepAwake';
import { useAppSelector } from '@/store';
import { isVisitRunning } from '@/store/virtual-visit/roomSlice';
import { Preview } from './Preview';
import { VideoCall } from './VideoCall';

/** Where a client gets ready for a virtual visit, and meets the provider. */
export default function VirtualVisitLandingScreen() {
  const { key, name } = useRoute();
  const isRunning = useAppSelector(isVisitRunning);
  /**
   * There may be two pages of one visit: when a booking lies above the first, the way back opens a second.
   */
  const isLatest = useNavigationState(
    ({ routes }) => routes.findLast((page) => page.name === name)?.key === key,
  );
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
      <PageColumn style={styles.page}>
        {isRunning ? isLatest && <VideoCall /> : <Preview />}
      </PageColumn>
    </ScrollContainerView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Theme.colors.background.secondary },
  page: { flexGrow: 1, paddingTop: 8 },
});
