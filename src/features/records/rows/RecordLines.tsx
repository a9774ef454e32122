/*
 * Stacks two texts, a bold one above a medium one, without a wrapper of its own, so the parent
 * decides on the layout and on any press.
 */
import { TextView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';

interface RecordLinesProps {
  /**
   * Either text may be missing; its text view is still drawn, just without content. One
   * numberOfLines holds for both, and longer text is cut off at that limit.
   */
  first?: string;
  second?: string;
  firstTestID?: string;
  secondTestID?: string;
  /** How many lines each text may take. */
  numberOfLines?: number;
}

/** The two texts on a record's card. */
export const RecordLines = ({
  first,
  second,
  firstTestID,
  secondTestID,
  numberOfLines = 1,
}: RecordLinesProps) => (
  <>
    <TextView
      size={15}
      font={Theme.fonts.PoppinsBold}
      color={Theme.colors.text.secondary}
      numberOfLines={numberOfLines}
      testID={firstTestID}
    >
      {first}
    </TextView>
    <TextView
      size={14}
      font={Theme.fonts.PoppinsMedium}
      color={Theme.colors.text.lowgray}
      numberOfLines={numberOfLines}
      testID={secondTestID}
    >
      {second}
    </TextView>
  </>
);
