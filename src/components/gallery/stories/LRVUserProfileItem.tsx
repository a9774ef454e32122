/*
 * Shows one document row in three states: ready to download, downloading and downloaded.
 */
import { IconAssets } from '@/components/assets';
import { LRVUserProfileItem } from '@/components/menu/LRVUserProfileItem';

const title = 'Canine comprehensive examination, with everything that was found on the day.pdf';
/**
 * The title doubles as selectDownloadData, so the two are equal in all three stories.
 */
const download = { title, selectDownloadData: title, customRightIcon: IconAssets.ic_download_icon };

export const Document = () => <LRVUserProfileItem {...download} />;
export const Downloading = () => <LRVUserProfileItem {...download} isLoading />;
export const Downloaded = () => <LRVUserProfileItem {...download} successDownload />;
