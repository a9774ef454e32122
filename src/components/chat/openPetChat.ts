import { fireAnalyticEvent } from '@/foundation/analytics';
import { ask } from '@/platform/alert';
import { IS_NON_PROD_RELEASE } from '@/platform/build';
import { startTrace } from '@/platform/performance';
import { startSupportChat } from '@/platform/supportChat';
import { store } from '@/store';
import type { PetItem } from '@/store/home/types';
import { issueFields, type ChatType } from './issueFields';

/** Opens the chat with a petcare professional about a pet, and says so when that is not possible. */
export async function openPetChat(pet: PetItem, chatType?: ChatType) {
  const { USER_PROFILE, OWNING_HOSPITAL } = store.getState().PERSIST_REDUCER;
  const launch = startTrace('Chat.LaunchCaretalkSDK');
  fireAnalyticEvent('chat_start');
  const { Name: name, PatientGuid: id } = pet;
  const fields = issueFields(pet, USER_PROFILE, OWNING_HOSPITAL, chatType);
  const isOpen = await startSupportChat(
    { identifier: id, userId: id, name, userName: name },
    {
      tags: [],
      enableInAppNotification: true,
      fullPrivacy: false,
      // The log names people.
      enableLogging: IS_NON_PROD_RELEASE,
      cifs: fields,
      customIssueFields: fields,
    },
  );
  launch.stop();
  if (!isOpen) {
    ask({ title: 'The chat can’t be opened right now.', message: 'Please try again later.' });
  }
}
