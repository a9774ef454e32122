import { useEffect, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { Theme } from '@/foundation/theme/Theme';

/** In milliseconds. */
const SLOW_AFTER = 1000;

/** A start that waits for a slow line isn't mistaken for an app that hangs. */
export function Starting() {
  const [isSlow, setIsSlow] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), SLOW_AFTER);
    return () => clearTimeout(timer);
  }, []);

  return (
    isSlow && (
      <ActivityIndicator
        size="large"
        color={Theme.colors.background.orange}
        accessibilityLabel="Starting"
        style={{ flex: 1 }}
      />
    )
  );
}
