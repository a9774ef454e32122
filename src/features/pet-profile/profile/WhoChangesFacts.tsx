import { PhoneLink } from '@/components/core/PhoneLink';
import { TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useAppSelector } from '@/store';

/** Only a hospital changes what is on file for a pet: says which one to call. */
export function WhoChangesFacts() {
  const preferred = useAppSelector((state) => state.HOME_REDUCER.PreferredHospital);
  const lastVisited = useAppSelector((state) => state.HOME_REDUCER.LastVistedHospital);
  const isPreferred = Boolean(preferred?.HospitalId);
  const number = (isPreferred ? preferred : lastVisited)?.PhoneNumber;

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
