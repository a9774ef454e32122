import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { MY_PET_TEXTS, type PetPage } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { tID } from '@/foundation/theme/scaling';
import { useNavigationHistory } from '@/navigation/NavigationHistory';
import { useAppDispatch, useAppSelector } from '@/store';
import type { PetItem } from '@/store/home/types';
import { initFilterAction } from '@/store/records/requests';
import { LRVUserProfileView } from './LRVUserProfileView';

interface SideMenuModelProps {
  visible: boolean;
  onClose: () => void;
}

/** The menu of the current pet's pages. */
export function SideMenuModel({ visible, onClose }: SideMenuModelProps) {
  const { height } = useWindowDimensions();
  const dispatch = useAppDispatch();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { getCurrentScreen, navigateTo } = useNavigationHistory();
  const pet = useAppSelector((state) => state.HOME_REDUCER.PetItem);

  const open = ({ link, id, fireAnalyticEventTag }: PetPage) => {
    fireAnalyticEvent(fireAnalyticEventTag);
    onClose();
    if (getCurrentScreen() === link) return;
    navigateTo(link, navigation, { referer: id });
    if (id) dispatch(initFilterAction({ action: 'clear', id }));
  };

  return (
    <LRVBottomSheet
      visible={visible}
      backDrop={onClose}
      onSwipeDownStatus
      isShowHomeIndicator
      buttonStyle
      openDropSheetCallout="Pet menu"
    >
      <ScrollContainerView style={{ maxHeight: height * 0.8 }}>
        <LRVUserProfileView
          data={pagesOf(pet)}
          name={pet?.Name}
          onClick={open}
          testId={tID('petoverview-screen')}
        />
        <View style={styles.end} />
      </ScrollContainerView>
    </LRVBottomSheet>
  );
}

/** Only dogs are boarded and groomed, and only a wellness plan is billed. */
export function pagesOf(pet: PetItem | null | undefined) {
  const isFor = ({ id, type }: PetPage) => {
    if (id === RecordCategoryId.BoarderAndGroomer) return pet?.PetInformation?.Species === 'Canine';
    return type !== 'billing' || pet?.IsVWP;
  };
  return MY_PET_TEXTS.PET_DETAILS_SECTIONS.map(({ header, data }) => ({
    header,
    data: data.filter(isFor),
  }));
}

const styles = StyleSheet.create({ end: { height: 50 } });
