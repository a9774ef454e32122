import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { LRVAccordian } from '@/components/appointments/LRVAccordian';
import { fireAnalyticEvent } from '@/foundation/analytics';
import type { AnalyticsTag } from '@/foundation/tables/tags';

interface HighlightCardProps extends ComponentProps<typeof LRVAccordian> {
  /** Reported whenever the card is opened. */
  tag?: AnalyticsTag;
  /** Ends the test id. */
  id: string;
}

/** A heading that opens and closes what there is to say about it. */
export const HighlightCard = ({ tag, id, ...card }: HighlightCardProps) => (
  <LRVAccordian
    {...card}
    typeAccordion
    shadowContainerViewExtraStyles={styles.card}
    renderBottomLineExtraStyles={styles.line}
    onAccordionToggle={(isOpen) => isOpen && fireAnalyticEvent(tag)}
    testID={`mypets/viewhighlights/accordian/${id}`}
  />
);

const styles = StyleSheet.create({ card: { marginBottom: 0 }, line: { display: 'none' } });
