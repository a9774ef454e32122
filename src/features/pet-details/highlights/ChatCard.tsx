/*
 * Draws a promotion card whose button opens a chat about the pet. IsVWP picks one of two fixed
 * variants, and each carries its chat type, its analytics tags and what the card shows.
 */
import { IconAssets } from '@/components/assets';
import { openPetChat } from '@/components/chat/openPetChat';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { MY_PET_TEXTS as texts } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { Theme } from '@/foundation/theme/Theme';
import type { PetItem } from '@/store/home/types';
import { Active, PromotionCard } from './PromotionCard';

/** The chat with a vet: free with a plan, or paid for each use. */
export const ChatCard = ({ pet }: { pet: PetItem }) => {
  // chatType and tags are held back for the tap; the rest is spread into the card as its title,
  // content and test id.
  const { chatType, tags, ...card } = pet.IsVWP ? careTalk : careTalkNow;
  return (
    <PromotionCard
      {...card}
      iconSrc={IconAssets.ic_chat_with_vet}
      tradeMark="TM"
      action={{
        type: 'bordered',
        title: texts.CHAT_WITH_VET,
        accessibilityHint: 'Tap to chat with a vet',
        onClick() {
          // Both tags of the variant are sent, one event each, before the chat opens.
          tags.forEach((tag) => fireAnalyticEvent(tag));
          openPetChat(pet, chatType);
        },
      }}
    />
  );
};

const careTalk = {
  chatType: 'VWP',
  tags: ['pet_caretalk_vwp', 'Chat_Vwp_Caretalk_Initiated'],
  title: texts.CARE_TALK_TITLE,
  content: (
    <TextView size={13} align="center" color={Theme.colors.text.secondary}>
      {texts.CARE_TALK_TEXT}
    </TextView>
  ),
  testID: 'MyPets/Highlights/caretalk',
} as const;

/**
 * This variant shows the Active mark where the other has a text.
 */
const careTalkNow = {
  chatType: 'CTSA',
  tags: ['pet_caretalknow', 'Chat_Caretalknow_Initiated'],
  title: texts.CARE_TALK_TITLE_GO,
  content: <Active testID="MyPets/Highlights/caretalknow/active-txt" />,
  testID: 'MyPets/Highlights/caretalknow',
} as const;
