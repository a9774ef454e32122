import type { DimensionValue } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { plain, styled } from '@/foundation/primitives/styled';

/** The outer box of a screen: it keeps clear of notches and bars. Its lengths are not scaled. */
export const SafeAreaContainerView = styled(SafeAreaView, {
  bg: plain('backgroundColor'),
  h: plain('height'),
  flex: plain('flex'),
  'flex-g': plain('flexGrow'),
  'flex-b': (percent: number) => ({ flexBasis: `${percent}%` as DimensionValue }),
  'flex-jc': plain('justifyContent'),
  'flex-ai': plain('alignItems'),
  'flex-ac': plain('alignContent'),
});
