/*
 * Opens a question with three choices by calling `ask`, not by drawing an alert itself. No button
 * has a handler, so a choice triggers nothing here.
 */
import { LRVButton } from '@/components/core/LRVButton';
import { ask } from '@/platform/alert';

export const Asked = () => (
  <LRVButton
    type="bordered"
    title="Ask"
    testID="ask"
    onPress={() =>
      ask({
        title: 'This is an emergency?',
        message: 'Call the nearest hospital at once. They are open around the clock.',
        buttons: [
          { text: 'Call' },
          { text: 'Find a hospital' },
          { text: 'Cancel', style: 'cancel' },
        ],
      })
    }
  />
);
