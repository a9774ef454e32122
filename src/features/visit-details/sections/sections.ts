import type { AnalyticsTag } from '@/foundation/tables/tags';
import type { PetItem } from '@/store/home/types';
import type { VisitSummary } from '@/store/records/types';

/** What each part of a visit's page is drawn from. */
export interface SectionProps {
  pet: PetItem;
  visit: Partial<VisitSummary>;
  words: PageWords;
}

/** Where the two pages that show a visit differ: in ids, and in what a screen reader says. */
export interface PageWords {
  /** Begins the ids of the page. */
  testID: string;
  medications: string;
  vaccinations: string;
  labHint: string;
  /** The hint of a row, if not its usual one, which says where it leads. */
  rowHint?: string;
  documentHint: string;
  documents: readonly VisitPaper[];
}

/** A paper of a visit, as a client may download it. */
export interface VisitPaper {
  title: string;
  /** The end of the file's name. */
  link: 'Invoice' | 'invoice' | 'visitsummary' | 'examandoutpatient';
  /** Reported when the client downloads the paper. */
  tags: readonly AnalyticsTag[];
}
