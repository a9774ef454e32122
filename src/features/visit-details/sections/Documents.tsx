/*
 * Draws one row for each paper that the page's words name, and downloads a paper when its row is
 * pressed. `useVisitPapers` looks the paper up and holds its progress, from which the rows take
 * their loading and done marks. If there is no such paper, the same hook makes the sheet below the
 * rows visible.
 */
import { View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { useCopyText } from '@/components/core/useCopyText';
import { LRVUserProfileItem } from '@/components/menu/LRVUserProfileItem';
import { NoDataSheet } from '@/components/records/NoDataSheet';
import { fireAnalyticEvent } from '@/foundation/analytics';
import type { SectionProps, VisitPaper } from './sections';
import { useVisitPapers } from './useVisitPapers';
import { VisitSection } from './VisitSection';

/** The papers of the visit, to download one after the other. */
export function Documents({ pet, visit, words }: SectionProps) {
  const copy = useCopyText();
  // A row shows its success for 3000 milliseconds, then becomes an ordinary one again.
  const papers = useVisitPapers({ pet, visit, place: 'documents', doneFor: 3000 });
  // One running paper makes the whole list busy, not just its own row.
  const isBusy = words.documents.some(({ link }) => papers.progressOf(link) === 'running');

  const download = ({ link, tags }: VisitPaper) => {
    // Stands before the tags, so a press that starts no download is not reported either.
    if (isBusy) return;
    tags.forEach((tag) => fireAnalyticEvent(tag));
    papers.download(link);
  };

  return (
    <VisitSection title="Documents" testID={`${words.testID}/Documents-details`}>
      <View>
        {words.documents.map((paper, index) => (
          <LRVUserProfileItem
            key={paper.link}
            title={paper.title}
            hint={words.documentHint}
            customRightIcon={IconAssets.in_download}
            selectDownloadData={paper.title}
            isLoading={papers.progressOf(paper.link) === 'running'}
            successDownload={papers.progressOf(paper.link) === 'done'}
            testID={`${words.testID}/Documents-details/${index}`}
            onClick={() => download(paper)}
            onLongPress={() => copy(paper.title)}
          />
        ))}
      </View>
      <NoDataSheet {...papers.noData} />
    </VisitSection>
  );
}
