import { FieldError } from '@/components/inputs/field/FieldError';
import { TextView } from '@/foundation/primitives';
import { CreateAccountTexts } from '@/foundation/tables/texts/CreateAccountTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { leaveTo } from '@/navigation';

const text = { size: 14, color: Theme.colors.text.darkTxtRed };

/** Why a client number leads no further. */
export const ClientIdRefusal = ({ reason }: { reason: 'taken' | 'unknown' }) => (
  <FieldError testID={tID('createaccount/singupforlorvane/error')}>
    <TextView {...text} font={Theme.fonts.PoppinsBold}>
      {CreateAccountTexts.WHOOPS}
    </TextView>
    {reason === 'unknown' ? (
      'That client ID is not in our system.'
    ) : (
      <>
        {'It looks like you already have an account. Please enter a different client ID or '}
        <TextView
          {...text}
          font={Theme.fonts.PoppinsSemiBold}
          text-dl="underline"
          accessibilityRole="link"
          accessibilityHint="Tap to navigate to Login Screen"
          onPress={() => leaveTo('Login')}
        >
          log in to your account.
        </TextView>
      </>
    )}
  </FieldError>
);
