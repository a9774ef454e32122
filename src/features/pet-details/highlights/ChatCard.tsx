import { IconAssets } from '@/components/assets';
import { openPetChat } from '@/components/chat/openPetChat';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { MY_PET_TEXTS as texts } from '@/foundation/tables/texts/MY_PET_TEXTS';
import type { PetItem } from '@/store/home/types';
import { OfferCard } from '../shared/OfferCard';
import { Active } from './VWPCard';

/** The chat with a vet: free with a plan, or paid for each use. */
export const ChatCard = ({ pet }: { pet: PetItem }) => {
  const { chatType, title, text, tags, id } = pet.IsVWP ? careTalk : careTalkNow;
  return (
    <OfferCard
      picture={IconAssets.ic_chat_with_vet}
      title={title}
      mark="TM"
      text={text}
      button={texts.CHAT_WITH_VET}
      accessibilityLabel={`${title}. ${texts.CHAT_WITH_VET}`}
      accessibilityHint="Tap to chat with a vet"
      testID={`MyPets/Highlights/${id}/action-btn`}
      onPress={() => {
        tags.forEach((tag) => fireAnalyticEvent(tag));
        openPetChat(pet, chatType);
      }}
    />
  );
};

const careTalk = {
  chatType: 'VWP',
  title: texts.CARE_TALK_TITLE,
  text: texts.CARE_TALK_TEXT,
  tags: ['pet_caretalk_vwp', 'Chat_Vwp_Caretalk_Initiated'],
  id: 'caretalk',
} as const;

const careTalkNow = {
  chatType: 'CTSA',
  title: texts.CARE_TALK_TITLE_GO,
  text: <Active />,
  tags: ['pet_caretalknow', 'Chat_Caretalknow_Initiated'],
  id: 'caretalknow',
} as const;
