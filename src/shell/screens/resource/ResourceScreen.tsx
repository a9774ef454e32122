import { CommonActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaContainerView } from '@/components/containers/SafeAreaContainerView';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { useNavigationHistory } from '@/components/pets/NavigationHistory';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { ResourceTexts } from '@/foundation/tables/texts/ResourceTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { navigationRef } from '@/navigation';
import { openLink } from '@/platform/links';
import store from '@/store';
import { initResetPetDetails } from '@/store/home/requests';
import { setShowArchived } from '@/store/home/slice';
import { setSelectedPhoto } from '@/store/pet-profile/slice';
import { setPetRecordCenterDetails } from '@/store/records/slice';
import { setPetItemInSchedule } from '@/store/scheduling/slice';
import { landing } from '../landingStyles';
import { LinkCard } from '../LinkCard';
import { PetRow } from './PetRow';
import { resourceLinks } from './resourceLinks';

/** The way to a pet's care history and records, and to reading matter on the public site. */
export default function ResourceScreen() {
  const { clearNavigationHistory } = useNavigationHistory();

  useEffect(() => {
    fireAnalyticEvent('Care_History_Records_Screen_View');
  }, []);

  const navigateToPetDetails = (patientGuid: string, isArchived: boolean) => {
    openPet(patientGuid, isArchived);
    clearNavigationHistory();
    const routes = [{ name: 'PetDetailsScreen', params: { routeName: 'Resource' } }];
    navigationRef.dispatch(
      CommonActions.navigate({ name: 'PetStack', params: { state: { index: 0, routes } } }),
    );
  };

  return (
    <SafeAreaContainerView flex={1} bg={Theme.colors.background.secondary}>
      <ScrollContainerView>
        <View style={landing.page}>
          <Title text={ResourceTexts.RESOURCE_TITLE} testID="resource/title-lbl" />
          <TextView size={14} testID={tID('resource/title-lbl')}>
            {ResourceTexts.RESOURCE_DESCRIPTION}
          </TextView>
          <PetRow onChoose={navigateToPetDetails} />
          <View style={styles.rule} />
          <Title text={ResourceTexts.RESOURCE_TITLE_2} testID="resource/title-2-lbl" />
          {resourceLinks.map((link) => (
            <LinkCard key={link.title} link={link} open={openLink} />
          ))}
        </View>
      </ScrollContainerView>
    </SafeAreaContainerView>
  );
}

const Title = ({ text, testID }: { text: string; testID: string }) => (
  <TextView
    size={24}
    font={Theme.fonts.GTWalsheimBold}
    color={Theme.colors.text.orange}
    accessibilityRole="header"
    testID={tID(testID)}
  >
    {text}
  </TextView>
);

/** Makes a pet the current one everywhere, with nothing left of the one before. */
function openPet(patientGuid: string, isArchived: boolean) {
  const { AllPetList, PetList } = store.getState().HOME_REDUCER;
  const pet = (isArchived ? AllPetList : PetList).find(
    ({ PatientGuid }) => PatientGuid === patientGuid,
  );
  store.dispatch(initResetPetDetails({ petVal: patientGuid, petDetails: pet }));
  store.dispatch(setPetItemInSchedule({ PetItem: pet ?? null }));
  store.dispatch(setPetRecordCenterDetails(null));
  store.dispatch(setSelectedPhoto({ SELECTED_PHOTO: '' }));
  store.dispatch(setShowArchived(isArchived));
}

const styles = StyleSheet.create({
  rule: { height: 1, marginVertical: 8, backgroundColor: Theme.colors.common.lightBlue },
});
