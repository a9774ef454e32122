import { StyleSheet, View } from 'react-native';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { Title } from '@/components/core/Title';
import { LRVPetProfileHeader } from '@/components/pets/LRVPetProfileHeader';
import { column } from '@/foundation/theme/column';
import { tID } from '@/foundation/theme/scaling';
import { TAB_BAR_ROOM } from '@/foundation/theme/tabBarRoom';
import { Theme } from '@/foundation/theme/Theme';
import { useAppSelector } from '@/store';
import { Weight } from './Weight';

/** How heavy a pet is, was and should be. */
export default function WeightTracker() {
  const pet = useAppSelector((state) => state.HOME_REDUCER.PetItem);

  return (
    <SafeAreaContainerView flex={1} edges={['top']} bg={Theme.colors.background.secondary}>
      <LRVPetProfileHeader />
      <ScrollContainerView>
        <View style={styles.page}>
          <Title size={32} accessibilityLabel="Weight screen" testID={tID('message-txt')}>
            Weight
          </Title>
          {pet && <Weight pet={pet} />}
        </View>
      </ScrollContainerView>
    </SafeAreaContainerView>
  );
}

const styles = StyleSheet.create({
  page: { ...column, gap: 20, padding: 20, paddingBottom: TAB_BAR_ROOM },
});
