import { IconAssets } from '@/components/assets';
import { CopyText } from '@/components/core/CopyText';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { VisitRow } from './VisitCard';

interface VisitNotesProps {
  notes: string | null | undefined;
  iconLabel?: string;
  iconTestID?: string;
  testID?: string;
}

/** What the client has written to the vet. */
export const VisitNotes = ({
  notes,
  iconLabel = CommonTexts.NOTES_FOR_THE_VET,
  iconTestID,
  testID = tID('schedule/aeverythinglookok/screen/hospitalname'),
}: VisitNotesProps) => (
  <VisitRow
    icon={IconAssets.notesIcon}
    iconLabel={iconLabel}
    text={CommonTexts.NOTES_FOR_THE_VET}
    iconTestID={iconTestID}
  >
    {!!notes && (
      <CopyText size={14} color={Theme.colors.text.txtGray} testID={testID}>
        {notes}
      </CopyText>
    )}
  </VisitRow>
);
