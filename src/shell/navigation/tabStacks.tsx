import { PetPage } from '@/components/pets/PetPage';
import { CHAT_ROUTES, PET_ROUTES, PROFILE_ROUTES, SCHEDULE_ROUTES } from '@/navigation/routes';
import { AppointmentHeaderTitle } from './AppointmentHeaderTitle';
import { RouteStack } from './RouteStack';

export function PetStack() {
  return (
    <RouteStack
      routes={PET_ROUTES}
      initialRouteName="Home"
      options={{ gestureEnabled: false }}
      frame={({ children, route }) => (
        <PetPage petId={(route.params as { petId?: string })?.petId}>{children}</PetPage>
      )}
    />
  );
}

export function ScheduleStack() {
  return (
    <RouteStack
      routes={SCHEDULE_ROUTES}
      initialRouteName="AppointmentStack"
      routeOptions={{ AppointmentStack: { header: AppointmentHeaderTitle } }}
    />
  );
}

/** The tab named "Chat" shows the records. */
export function ChatStack() {
  return <RouteStack routes={CHAT_ROUTES} initialRouteName="Resource" />;
}

/** The tab named "Profile" shows the shop. */
export function ProfileStack() {
  return <RouteStack routes={PROFILE_ROUTES} initialRouteName="Shop" />;
}
