/*
 * Decides what the boarding page shows from the state of the record: placeholders, a failure with
 * a retry, a note that nothing is on file, or the full page. The full page puts the offer of a
 * visit first, then sharing and downloading, then the record itself. Sharing keeps its state in a
 * hook here, while the parent runs the download and passes its progress in.
 */
import { IconAssets } from '@/components/assets';
import { CardButton } from '@/components/core/CardButton';
import { LoadFailure } from '@/components/core/LoadFailure';
import { Placeholder } from '@/components/core/Placeholder';
import { NothingOnFile } from '@/components/records/NothingOnFile';
import type { DownloadProgress } from '@/components/records/useDownloads';
import { tID } from '@/foundation/theme/scaling';
import { DownloadButton } from '../shared/DownloadAll';
import { HealthRecord } from './HealthRecord';
import { NeedsVet } from './NeedsVet';
import { useBoarderRecord } from './useBoarderRecord';
import { useShareBoarderRecord } from './useShareBoarderRecord';

interface BoarderGroomerProps {
  /** How far the download of the whole record is. */
  progress: DownloadProgress | undefined;
  onPressDownloadAll: () => void;
}

/** What boarders and groomers ask for, and the ways to hand it over. */
export function BoarderGroomer({ progress, onPressDownloadAll }: BoarderGroomerProps) {
  // Renamed, since progress is already the download's.
  const { record, progress: loading, load } = useBoarderRecord();
  const { isSharing, shareRecord } = useShareBoarderRecord();

  // The record is checked before the progress, so one that is there stays on screen even if a
  // later load fails. Any progress other than 'failed' shows the placeholders, including a load
  // that hasn't begun.
  if (!record) {
    return loading === 'failed' ? <LoadFailure what="records" onRetry={load} /> : <Waiting />;
  }
  const { VaccineList, TreatmentList, TestList } = record;
  // A missing list counts like an empty one: with two empty lists and no third, no length is above
  // zero and the page says that nothing is on file, without buttons to share or download.
  if (![VaccineList, TreatmentList, TestList].some((list) => list?.length)) {
    return <NothingOnFile />;
  }
  return (
    <>
      <NeedsVet />
      <CardButton
        type={isSharing ? 'buttonWithIconlightBlue' : 'buttonWithIconDark'}
        title={isSharing ? 'Sharing report...' : 'Share report'}
        iconSrc={IconAssets.shareBlueIcon}
        loadingLabRecordDownLoad={isSharing}
        disabled={isSharing}
        accessibilityLabel={isSharing ? 'Sharing report' : 'Share report'}
        accessibilityHint="Tap here to share report"
        testID={tID('records/share')}
        onPress={shareRecord}
      />
      <DownloadButton title="Download report" progress={progress} onPress={onPressDownloadAll} />
      <HealthRecord {...record} />
    </>
  );
}

const Waiting = () => (
  <>
    <Placeholder height={80} />
    <Placeholder height={80} />
    <Placeholder height={200} />
    <Placeholder height={200} />
  </>
);
