/*
 * Reads the selected visit from the store and spreads it over two cards in a modal page, one for
 * the appointment and one for the medical part. Nothing is loaded here: whoever opens the page has
 * to select the visit first.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ModalPage } from '@/components/unlinked/ModalPage';
import { TextView } from '@/foundation/primitives';
import { HomeTexts } from '@/foundation/tables/texts/HomeTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useAppSelector } from '@/store';
import { MedicalDetailsContent } from './MedicalDetailsContent';
import { VisitDetailContent } from './VisitDetailContent';

/** The open visit on two cards: when and where it was, and what was done. */
export default function VisitSummaryModel() {
  // Null when no visit is selected. Both cards then still appear, with their titles and no
  // content.
  const visit = useAppSelector((state) => state.MY_PET_REDUCER.SELECTED_VISIT);

  return (
    <ModalPage>
      <CardView title={HomeTexts.VISIT_DETAILS}>
        {visit && <VisitDetailContent {...visit} HospitalName={visit.Location?.HospitalName} />}
      </CardView>
      <CardView title={HomeTexts.MEDICAL_DETAILS}>
        {visit && <MedicalDetailsContent {...visit} />}
      </CardView>
    </ModalPage>
  );
}

/**
 * A rounded card with a heading. Children may be null, which leaves the title alone; both cards
 * share one test ID, so a test has to tell them apart by their text.
 */
const CardView = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.card}>
    <TextView
      size={17}
      font={Theme.fonts.PoppinsMedium}
      color={Theme.colors.text.secondary}
      accessibilityRole="header"
      testID={tID('home/recentpetvisit/card/title')}
      style={styles.title}
    >
      {title}
    </TextView>
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    width: '100%',
    borderRadius: 15,
    backgroundColor: Theme.colors.background.secondary,
    boxShadow: '1px 2px 3px rgba(0, 0, 0, 0.2)',
  },
  // No line below the title: each part that follows has a line above it.
  title: { padding: 14 },
});
