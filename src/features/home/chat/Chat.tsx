/*
 * Lets the client choose the pet for a chat. The pets in the store are narrowed by
 * `getVwpPetList`, and that narrowed list serves both the rows and the lookup after a tap. A row
 * hands back only the GUID of its pet; `chatAbout` finds the pet for it, reports the choice and
 * opens the chat. Below the list stands a card that links to the wellness plans.
 */
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { openPetChat } from '@/components/chat/openPetChat';
import { PageColumn } from '@/components/containers/PageColumn';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { Title } from '@/components/core/Title';
import { LRVPetListViewNew } from '@/components/pets/LRVPetListViewNew';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { getVwpPetList } from '@/foundation/rules/petLists';
import { ChatTexts } from '@/foundation/tables/texts/ChatTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useHeaderAction } from '@/navigation';
import { useTrace } from '@/platform/performance';
import { useAppSelector } from '@/store';
import { PlanCard } from './PlanCard';

/** Which pet a chat with a petcare professional is about. */
export default function Chat() {
  // This component requests no pets itself: it shows what the store holds and renders again when
  // that list changes.
  const pets = getVwpPetList(useAppSelector((state) => state.HOME_REDUCER.PetList));
  useTrace('Chat.LaunchPetSelectionScreen');

  useHeaderAction({
    left: {
      icon: IconAssets.back,
      goTo: 'back',
      testId: tID('careChat/CareTalkScreen/header/left-btn'),
      label: 'Back',
      hint: 'Tap to go to previous screen',
    },
  });

  // Turns the GUID from the list into the whole pet, which `openPetChat` needs. A GUID without a
  // match ends before the events, so analytics counts only choices that go on to open a chat.
  const chatAbout = (patientGuid: string) => {
    const pet = pets.find(({ PatientGuid }) => PatientGuid === patientGuid);
    if (!pet) return;
    fireAnalyticEvent('Chat_Select_Pet');
    fireAnalyticEvent('Chat_Vwp_Caretalk_Initiated');
    // Comes after both events, so they are reported even if opening the chat fails.
    openPetChat(pet);
  };

  return (
    <ScrollContainerView style={styles.screen}>
      <PageColumn style={styles.page}>
        <Title testID={tID('careChat/CareTalkScreen/title')}>{ChatTexts.WHICH_PET_YOU_LIKE}</Title>
        <TextView
          size={15}
          color={Theme.colors.text.secondary}
          testID={tID('careChat/CareTalkScreen/sub_title')}
        >
          {ChatTexts.WHICH_PET_YOU_LIKE_SUB}
        </TextView>
        <View>
          <LRVPetListViewNew
            data={pets}
            testID={tID('careChat/CareTalkScreenpetlistview')}
            onClick={chatAbout}
          />
        </View>
        <View style={styles.rule} />
        <TextView size={18} font={Theme.fonts.PoppinsBold} color={Theme.colors.text.newBlue}>
          {ChatTexts.PET_ACTIVE_PLAN_MSZ}
        </TextView>
        <PlanCard />
      </PageColumn>
    </ScrollContainerView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Theme.colors.background.secondary },
  page: { gap: 12 },
  rule: { height: 1, marginVertical: 8, backgroundColor: Theme.colors.common.horizontalGray },
});
