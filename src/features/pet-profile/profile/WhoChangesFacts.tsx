import { PhoneLink } from '@/components/core/PhoneLink';
import { useOwnHospital } from '@/components/hospitals/useOwnHospital';
import { TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

/** Only a hospital changes what is on file for a pet: says which one to call. */
export function WhoChangesFacts() {
  const { hospital, isPreferred } = useOwnHospital();
  const number = hospital?.PhoneNumber;

  return (
    <TextView
      size={15}
      color={Theme.colors.text.secondary}
      testID={tID('createaccount/signuplorvane/forgotmodal/header')}
    >
      {`Please contact your ${isPreferred ? 'preferred' : 'last visited'} Lorvane location `}
      {number && 'at '}
      {number && (
        <PhoneLink
          number={number}
          font={Theme.fonts.PoppinsBold}
          color={Theme.colors.text.orange}
          accessibilityLabel={`Call ${number}`}
          accessibilityHint="Tap to call the hospital"
          testID="createaccount/signuplorvane/link-btn"
        />
      )}
      {`${number ? ' ' : ''}to change any of your pet’s information.`}
    </TextView>
  );
}
