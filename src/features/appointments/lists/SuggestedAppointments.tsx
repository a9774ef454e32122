/*
 * Lists the recommended appointments and starts the booking of the one that is chosen. The request
 * is dispatched from here, `useLoad` follows how it ends, and the store says whether there is
 * anything to list. A choice goes to the booking directly or, if it is booked by phone, first
 * through the sheet. An empty list offers a booking that isn't tied to a suggestion.
 */
import { useEffect } from 'react';
import { ActionItems } from '@/components/appointments/ActionItems';
import { ActionItemSheet } from '@/components/appointments/ActionItemSheet';
import { bookActionItem } from '@/components/appointments/bookActionItem';
import { LoadFailure } from '@/components/core/LoadFailure';
import { useFresh } from '@/components/core/useFresh';
import { useLoad } from '@/components/core/useLoad';
import { useSheet } from '@/components/overlays/useSheet';
import { beginBooking } from '@/components/wizard/beginBooking';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { isBookedByPhone } from '@/foundation/rules/actionItems';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { useAppDispatch, useAppSelector } from '@/store';
import { initGetRecommendedAppointments } from '@/store/home/requests';
import type { RecommendedAppointment } from '@/store/home/types';
import { ListPage } from './ListPage';
import { ListPlaceholder } from './ListPlaceholder';
import { NoVisits } from './NoVisits';

/** What the client's pets are due for. */
export default function SuggestedAppointments() {
  const dispatch = useAppDispatch();
  const user = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO);
  const environment = useAppSelector((state) => state.PERSIST_REDUCER.ENV);
  // Selects a boolean, so this selector causes a new render only when the list turns from empty to
  // filled or back.
  const hasItems = useAppSelector((state) => state.HOME_REDUCER.recommendedAppointments.length > 0);
  const { sheet, openSheet, closeSheet } = useSheet<RecommendedAppointment>();
  const [items, loadItems] = useLoad((onSuccess, onFailed) => {
    // Without a user both ids are undefined, and the request is dispatched all the same.
    const { ClientGuid: clientId, UserMembershipId: userId } = user ?? {};
    dispatch(initGetRecommendedAppointments({ clientId, userId, onSuccess, onFailed }));
  });

  // `void` drops the call's result, as an effect may return nothing but a cleanup function. A
  // change of environment sends the event again.
  useEffect(() => void fireAnalyticEvent('Appointments_Suggested'), [environment]);

  useFresh(loadItems);

  const choose = (item: RecommendedAppointment) => {
    fireAnalyticEvent('Suggested_Appointment_Clicked');
    if (isBookedByPhone(item)) openSheet(item);
    else bookActionItem(item, 'SuggestedAppointments');
  };

  const schedule = () => {
    fireAnalyticEvent('Appointments_Suggested_Make_Appt_Cta');
    beginBooking({ returnTo: 'SuggestedAppointments' });
  };

  // The order counts: items in the store come before the state of the load, so a reload that fails
  // leaves a filled list on the page. "No visits" is reached only if the list is empty and the
  // load is neither running nor failed.
  const content = () => {
    if (hasItems) return <ActionItems onChoose={choose} />;
    if (items === 'loading') return <ListPlaceholder />;
    if (items === 'failed') return <LoadFailure what="suggestions" onRetry={loadItems} />;
    return (
      <NoVisits
        message={CommonTexts.SUGGEST_DESC}
        accessibilityLabel={`Need an appointment.?. ${CommonTexts.SUGGEST_DESC}. Make an appointment`}
        onSchedule={schedule}
      />
    );
  };

  return (
    <ListPage>
      {content()}
      <ActionItemSheet
        item={sheet}
        onClose={closeSheet}
        onBook={(item) => {
          // The sheet is closed before the booking starts, so that it doesn't stand open over the
          // list on return. This way of booking names another screen to return to than `choose`
          // does.
          closeSheet();
          bookActionItem(item, 'PetDetailsScreen');
        }}
        finderHint="Tap to find location"
      />
    </ListPage>
  );
}
