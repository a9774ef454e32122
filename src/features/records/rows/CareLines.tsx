import { TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface CareLinesProps {
  title?: string;
  hospital?: string;
  doctor?: string;
  testID: string;
}

/** What a pet got, where, and from whom. */
export const CareLines = ({ title, hospital, doctor, testID }: CareLinesProps) => (
  <>
    <TextView
      size={15}
      font={Theme.fonts.PoppinsBold}
      color={Theme.colors.text.secondary}
      testID={tID(`records/item-Description/${testID}`)}
    >
      {title}
    </TextView>
    {hospital && (
      <TextView {...plain} testID={tID(`records/item-Location/${testID}`)}>
        {hospital}
      </TextView>
    )}
    {doctor && (
      <TextView {...plain} testID={tID(`records/item-Doctor/${testID}`)}>
        {doctor}
      </TextView>
    )}
  </>
);

const plain = {
  size: 14,
  font: Theme.fonts.PoppinsMedium,
  color: Theme.colors.text.lowgray,
} as const;
