import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets, ImageAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { LRVButton } from '@/components/core/LRVButton';
import { Placeholder } from '@/components/core/Placeholder';
import { Section } from '@/components/core/Section';
import { useOwnHospital } from '@/components/hospitals/useOwnHospital';
import { beginBooking } from '@/components/wizard/beginBooking';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { getPetType, isBookable } from '@/foundation/rules/petKinds';
import { isAnyPetHasVWPPlan } from '@/foundation/rules/petLists';
import { PET_TYPE } from '@/foundation/tables/petTypes';
import { MY_PET_TEXTS as texts } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useTrace } from '@/platform/performance';
import { useAppSelector } from '@/store';
import type { PetItem } from '@/store/home/types';
import { InactiveNotice } from '../overview/InactiveNotice';
import { OwnHospital } from '../overview/OwnHospital';
import { PetTab } from '../shared/PetTab';
import { useDietPasses } from '../shared/useDietPasses';
import { usePetCare } from '../shared/usePetCare';
import { CareHighlights } from './CareHighlights';
import { ChatCard } from './ChatCard';
import { HighlightCard } from './HighlightCard';
import { PetProfile } from './PetProfile';
import { DIET_BANNER_HEIGHT, TherapeuticDiet } from './TherapeuticDiet';
import { VWPCard } from './VWPCard';

/** What the pet is due for, what is on file for it, and who can help. */
export default function ViewHighlights() {
  const hasRecords = useAppSelector((state) => state.MY_PET_REDUCER.BOARDERS_DETAILS !== null);
  useTrace('MyPetsDisplayHighlights.EachAccordionOnTop', hasRecords);
  return (
    <PetTab id="MyPets/Highlights" scrollTestID={tID('home/highlights/scroll-view')}>
      {(pet) => <Highlights pet={pet} />}
    </PetTab>
  );
}

function Highlights({ pet }: { pet: PetItem }) {
  const [care, loadCare] = usePetCare(pet);
  const { hospital } = useOwnHospital();
  const type = getPetType(pet);
  const isExotic = type === PET_TYPE.EXOTIC;
  const hasPlan = useAppSelector((state) => isAnyPetHasVWPPlan(state.HOME_REDUCER.PetList));
  const hasDied = pet.DeceasedPet;
  const mayPayForChat = type === PET_TYPE.NWP && !hasPlan && !hasDied && pet.IsCareTalkAvailable;

  const book = () => {
    fireAnalyticEvent('client_appt_start_step1');
    beginBooking({ petId: pet.PatientGuid, returnTo: 'PetDetails' });
  };

  return (
    <>
      {isBookable(pet) && (
        <LRVButton
          type="borderedWithLeftIcon"
          title={texts.MAKE_AN_APPOINTMENT}
          iconSrc={IconAssets.calendar_orange}
          iconPosition="left"
          accessibilityHint="Tap here to Schedule appointment"
          testID={tID('MyPets/Highlights/makeanappointment-btn')}
          onPress={book}
        />
      )}
      {!isExotic && !hasDied && (
        <>
          <DietBanner petName={pet.Name} />
          <Section title={texts.DASHBOARD} titleTestID={TITLE}>
            <CareHighlights pet={pet} progress={care} onRetry={loadCare} />
          </Section>
        </>
      )}
      <Section
        title={texts.INFORMATION_PROFILE_TILE}
        titleTestID={TITLE}
        isFirst={isExotic || hasDied}
      >
        <HighlightCard
          id="profile"
          heading={texts.PET_PROFILE}
          size={17}
          imgIconSource={IconAssets.ic_petPawIcon}
          imageSize={22}
          status="active"
          content={<PetProfile pet={pet} />}
        />
        {isExotic && <ExoticNote />}
      </Section>
      {hasDied && (
        <InactiveNotice isDeceased>
          {hospital && <OwnHospital hospital={hospital} />}
        </InactiveNotice>
      )}
      {(pet.IsVWP || mayPayForChat) && (
        <Section>
          {pet.IsVWP && <VWPCard pet={pet} />}
          {!isExotic && <ChatCard pet={pet} />}
        </Section>
      )}
    </>
  );
}

const TITLE = tID('MyPets/Highlights/title-txt');

/** Tells of the pet's DietPass. A closed banner stays away until the owner comes back to the page. */
function DietBanner({ petName }: { petName: string | undefined }) {
  const { hasDietPass, showDiets } = useDietPasses();
  const isComing = useAppSelector(
    ({ HOME_REDUCER, MY_PET_REDUCER }) =>
      HOME_REDUCER.isRecordScreenLoading && !MY_PET_REDUCER.PET_RECORD_CENTER_DETAILS,
  );
  const [isClosed, setIsClosed] = useState(false);
  useFocusEffect(useCallback(() => setIsClosed(false), []));

  // Holds the banner's place, or it would push the cards below away from under a finger when it comes.
  if (isComing) return <Placeholder height={DIET_BANNER_HEIGHT} />;
  if (!hasDietPass || isClosed) return null;
  return (
    <TherapeuticDiet
      petName={petName}
      onClickCancel={() => setIsClosed(true)}
      onClickViewDietPass={showDiets}
    />
  );
}

const ExoticNote = () => (
  <View style={styles.note}>
    <Icon
      source={ImageAssets.ic_paw_mobile}
      size={50}
      accessibilityLabel="Paw Icon"
      accessibilityHint="Image of paw icon"
      testID={tID('mypets/highlighs/exoticpets/icon-img')}
    />
    <TextView
      size={15}
      align="center"
      color={Theme.colors.text.secondary}
      testID={tID('mypets/highliuts/exoticpets-txt')}
    >
      {texts.EXOTIC_PETS_HIGHLIGHTS_TEXT}
    </TextView>
  </View>
);

const styles = StyleSheet.create({ note: { alignItems: 'center', gap: 12, padding: 12 } });
