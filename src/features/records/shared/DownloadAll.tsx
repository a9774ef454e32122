/*
 * Offers a category's records as one download, and holds the button that shows how far a download
 * is. DownloadAll takes the progress and the action from one hook and the records from another,
 * then passes the first two to DownloadButton. That button keeps no state and can serve other
 * downloads with a title of their own.
 */
import { IconAssets } from '@/components/assets';
import { LRVButton } from '@/components/core/LRVButton';
import type { DownloadProgress } from '@/components/records/useDownloads';
import type { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { tID } from '@/foundation/theme/scaling';
import { useDownloadAll } from './useDownloadAll';
import { useRecordList } from './useRecordList';

/** Downloads a category's records as one document; not there while there are none. */
export function DownloadAll({ id }: { id: RecordCategoryId }) {
  const { progress, downloadAll } = useDownloadAll(id);
  const { records } = useRecordList(id);
  // Stands after both hooks, since hooks must run in the same order on each render.
  if (records.length === 0) return null;
  return <DownloadButton title="Download all" progress={progress} onPress={downloadAll} />;
}

interface DownloadButtonProps {
  title: string;
  progress: DownloadProgress | undefined;
  onPress: () => void;
}

/** A button whose look tells how far its download is. */
export const DownloadButton = ({ title, progress, onPress }: DownloadButtonProps) => (
  <LRVButton
    {...looks[progress ?? 'idle']}
    title={title}
    accessibilityLabel={spoken[progress ?? 'idle'] ?? title}
    height={48}
    iconPosition="right"
    iconSize="medium"
    paddingRight={12}
    loadingLabRecordDownLoad={progress === 'running'}
    testID={tID('records/download')}
    onPress={onPress}
  />
);

/**
 * Undefined progress is looked up as idle. The const assertion keeps the type names as literals
 * instead of widening them to string.
 */
const looks = {
  idle: { type: 'borderShadowblue', iconSrc: IconAssets.downloadBlueIcon },
  running: { type: 'borderShadowGray', iconSrc: IconAssets.downloadBlueIcon },
  done: { type: 'borderShadowFullGreen', iconSrc: IconAssets.success_Icon },
} as const;

/**
 * Idle has no words of its own, so the label falls back to the title, such as 'Download all'.
 */
const spoken = { idle: undefined, running: 'Downloading…', done: 'Download completed' };
