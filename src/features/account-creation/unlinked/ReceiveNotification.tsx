import { IconAssets } from '@/components/assets';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { goTo } from '@/navigation';
import { useTrace } from '@/platform/performance';
import { askForNotifications } from './askForNotifications';
import { PermissionStep } from './PermissionStep';

/** Asks a new user for notifications. */
export default function ReceiveNotification() {
  useTrace('CreateAccountGuest.Permissions_push_notification');

  const proceed = () => {
    fireAnalyticEvent('create_acct_notifications_step5');
    goTo('LocationServiceEnable');
  };

  const allow = async () => {
    // The next step comes, whether the app may send notifications or not.
    await askForNotifications().catch(() => {});
    proceed();
  };

  return (
    <PermissionStep
      icon={{ source: IconAssets.bell, label: 'Bell Icon', hint: 'this is the bell icon' }}
      title="We can help you remember things like your pet’s next appointment and when they’re due for flea treatments or vaccines."
      titleTestID="header"
      text="Sound good?"
      step={3}
      testID="createaccount/steps/receivenotification"
      onSkip={proceed}
      onAllow={allow}
    />
  );
}
