import { TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

/** Stands where the client has answered nothing. */
export const NoSelectionView = ({ text }: { text: string }) => (
  <TextView size={15} color={Theme.colors.text.darkGray} testID={tID('not_select_view')}>
    {text}
  </TextView>
);
