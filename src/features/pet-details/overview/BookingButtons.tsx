import { VisitButton } from '@/components/appointments/VisitButton';
import { IconAssets } from '@/components/assets';
import { openPetChat } from '@/components/chat/openPetChat';
import { ButtonRow } from '@/components/core/ButtonRow';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { getPetType } from '@/foundation/rules/petKinds';
import { PET_TYPE } from '@/foundation/tables/petTypes';
import { MY_PET_TEXTS } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { tID } from '@/foundation/theme/scaling';
import type { PetItem } from '@/store/home/types';

interface BookingButtonsProps {
  pet: PetItem;
  onSchedule: () => void;
}

/** The next visit for a dog or cat, and the chat that comes with its plan, also after it has died. */
export function BookingButtons({ pet, onSchedule }: BookingButtonsProps) {
  if (pet.DeceasedPet) return pet.IsVWP && <CareTalkButton pet={pet} />;
  const type = getPetType(pet);
  if (type === PET_TYPE.EXOTIC) return null;
  if (type === PET_TYPE.NWP) {
    return (
      <VisitButton
        type="buttonIconOrange"
        title={MY_PET_TEXTS.MAKE_AN_APPOINTMENT}
        iconSrc={IconAssets.closeCalnderRed}
        accessibilityHint="Tap here to Schedule appointment"
        onPress={onSchedule}
      />
    );
  }
  return (
    <ButtonRow>
      <VisitButton
        type="buttonIconOrange"
        title="Schedule"
        iconSrc={IconAssets.closeCalnderRed}
        accessibilityHint="Tap to schedule appointment for the pet."
        onPress={onSchedule}
      />
      <CareTalkButton pet={pet} />
    </ButtonRow>
  );
}

const CareTalkButton = ({ pet }: { pet: PetItem }) => (
  <VisitButton
    type="buttonWithBlueIcon"
    title={MY_PET_TEXTS.CARE_TALK_TITLE}
    iconSrc={IconAssets.landing_chat_blue}
    accessibilityHint="Tap to navigate to Carechats"
    testID={tID('petDetails/touch')}
    onPress={() => {
      fireAnalyticEvent('Pet_Caretalk_Vwp');
      fireAnalyticEvent('Chat_Vwp_Caretalk_Initiated');
      openPetChat(pet, 'VWP');
    }}
  />
);
