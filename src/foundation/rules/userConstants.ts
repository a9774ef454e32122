import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import type { RootState } from '@/store/slices';

/** What the booking's last steps show differently to a client and to a guest. */
export function getUserSpeficConstants(
  schedule: Pick<
    RootState['SCHEDULE_REDUCER'],
    'SCREEN_ON_CLOSE' | 'PetItem' | 'ABOUT_PET' | 'CONTACT_INFO'
  >,
  persist: Pick<RootState['PERSIST_REDUCER'], 'IS_AUTHORIZED' | 'USER_PROFILE'>,
) {
  if (persist.IS_AUTHORIZED) {
    const profile = persist.USER_PROFILE;
    return {
      dotLength: 6,
      dotActive: 6,
      goToScreen: schedule.SCREEN_ON_CLOSE,
      locum_doctor_name: CommonTexts.LORVANE_VETERINARIAN,
      isLoggedInUser: true,
      flexGrow: 50,
      petName: schedule.PetItem?.Name,
      firstname: profile?.FirstName,
      lastname: profile?.LastName,
      phone: profile?.PreferredPhoneNumber,
      email: profile?.Email,
      marginTop: 0,
    };
  }
  const contact = schedule.CONTACT_INFO;
  return {
    dotLength: 9,
    dotActive: 9,
    goToScreen: 'Login' as const,
    locum_doctor_name: CommonTexts.NEXT_AVIAILABLE,
    isLoggedInUser: false,
    flexGrow: 4,
    petName: schedule.ABOUT_PET.MORE.name,
    firstname: contact.firstName,
    lastname: contact.lastName,
    phone: contact.phone,
    email: contact.email,
    marginTop: 36,
  };
}
