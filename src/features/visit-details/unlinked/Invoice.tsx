/*
 * Shows the latest visit of the open pet as an invoice, with a button that shares it as a PDF. The
 * visit and the state of its loading come from useLatestVisit, and the screen picks the invoice, a
 * failure with a retry, an empty notice or a placeholder from them. The visit is then passed down
 * to the summary, the sender and the table, which read nothing about it from the store themselves.
 * Sharing has its own state, held by the summary.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { VisitCard } from '@/components/appointments/VisitCard';
import { IconAssets, ImageAssets } from '@/components/assets';
import { PageColumn } from '@/components/containers/PageColumn';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { LoadFailure } from '@/components/core/LoadFailure';
import { Placeholder } from '@/components/core/Placeholder';
import { NothingOnFile } from '@/components/records/NothingOnFile';
import { ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { formatDate, readDate } from '@/foundation/rules/dates';
import { getHospitalAddress } from '@/foundation/rules/hospitals';
import { getFormattedPhoneNumber } from '@/foundation/rules/phone';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useHeaderAction } from '@/navigation';
import type { RecentVisit } from '@/store/visits/types';
import { InvoiceTable } from './InvoiceTable';
import { useLatestVisit } from './useLatestVisit';
import { useShareInvoice } from './useShareInvoice';

/**
 * Prefix of the test IDs on this screen; changing it renames them all at once, and tests that look
 * them up must follow.
 */
const ID = 'home/petvisit/invoice';

/** The invoice of the open pet's latest visit, like a printed one. */
export default function Invoice() {
  // A visit in the store outranks the progress: the invoice stays on screen even if progress says
  // failed. The empty notice needs both a finished load and no visit, and any other progress
  // without a visit gives the placeholder, so a load that hasn't started yet doesn't claim that
  // nothing is on file.
  const { visit, progress, load } = useLatestVisit();

  // Both buttons lead back; they differ in icon, label and hint alone.
  useHeaderAction({
    left: {
      icon: IconAssets.ic_blue_back_arrow,
      goTo: 'back',
      testId: tID(`${ID}/header/left-btn`),
      label: 'Back',
      hint: 'Tap to go to previous screen',
    },
    right: {
      icon: IconAssets.close,
      goTo: 'back',
      testId: tID(`${ID}/header/right-btn`),
      label: 'Close',
      hint: 'Tap to close the screen',
    },
  });

  return (
    <ScrollContainerView style={styles.screen}>
      <PageColumn>
        <ImageView
          source={ImageAssets.lorvane_hospital_logo}
          resizeMode="contain"
          accessibilityLabel="Lorvane Logo"
          accessibilityHint="Image of lorvane logo"
          testID={tID(`${ID}/dlorvane-hospital-logo-img`)}
          style={styles.logo}
        />
        {visit ? (
          <>
            <Summary visit={visit} />
            <VisitCard>
              <Sender hospital={visit.Location} />
              <InvoiceTable visit={visit} />
            </VisitCard>
          </>
        ) : progress === 'failed' ? (
          <LoadFailure what="invoice" onRetry={load} />
        ) : progress === 'loaded' ? (
          <NothingOnFile />
        ) : (
          <Placeholder height={400} />
        )}
      </PageColumn>
    </ScrollContainerView>
  );
}

/** When the visit was and whose invoice it is, beside the way to share it. */
function Summary({ visit }: { visit: RecentVisit }) {
  // The hook sits here and not in the screen, so the sharing state exists only while there is a
  // visit to share. While isSharing is true the button shows a spinner and reports itself busy but
  // can still be pressed, so holding back a second share is left to the hook.
  const { isSharing, shareInvoice } = useShareInvoice();

  // Date and time are texts nested in one text, so they wrap as one line of prose with a plain
  // space between them. The time is printed as the visit holds it: the test sends 10:30 AM and
  // reads 10:30 a.m., so that rewriting takes place outside this component.
  return (
    <View style={styles.summary}>
      <View style={styles.facts}>
        <TextView {...fact}>
          <TextView {...fact} testID={tID(`${ID}/date-txt`)}>
            {formatDate(readDate(visit.VisitDate), 'longDay')}
          </TextView>{' '}
          <TextView {...fact} color={ORANGE} testID={tID(`${ID}/time-txt`)}>
            {visit.VisitTime}
          </TextView>
        </TextView>
        <TextView {...fact} testID={tID(`${ID}/petname-txt`)}>
          {`Invoice for ${visit.PatientLastName ?? ''}`}
        </TextView>
        <TextView {...fact} testID={tID(`${ID}/location-txt`)}>
          {visit.Location?.HospitalName}
        </TextView>
      </View>
      <TouchableView
        accessibilityRole="button"
        accessibilityLabel="Share PDF"
        accessibilityHint="Tap to share the invoice"
        aria-busy={isSharing}
        style={styles.share}
        onPress={() => shareInvoice(visit)}
      >
        {isSharing && <ActivityIndicator size="small" color={Theme.colors.background.orange} />}
        <TextView
          size={13}
          text-dl="underline"
          color={ORANGE}
          testID={tID(`${ID}/downloadpdf-lbl`)}
        >
          Share PDF
        </TextView>
      </TouchableView>
    </View>
  );
}

/** The hospital that wrote the invoice, and how to reach it. */
const Sender = ({ hospital }: { hospital: RecentVisit['Location'] }) => (
  <View>
    <TextView {...fact} font={Theme.fonts.PoppinsSemiBold} testID={tID(`${ID}/hospital-name-txt`)}>
      {hospital?.HospitalName}
    </TextView>
    {hospital && (
      <TextView {...fact} testID={tID(`${ID}/hospital-address-txt`)}>
        {`${getHospitalAddress({ Hospital: hospital })}\n${getFormattedPhoneNumber(hospital.PhoneNumber) ?? ''}`}
      </TextView>
    )}
  </View>
);

/**
 * Shared look of the plain facts. It is spread before the other props, so a later color or font
 * wins, as with the orange time and the semibold hospital name.
 */
const fact = { size: 14, color: Theme.colors.text.secondary } as const;
const ORANGE = Theme.colors.text.stongTextOrange;

/**
 * The share button is at least 44 high although its text is size 13, which leaves enough room for
 * a finger. Its content is pushed to the lower end, so the spinner appears above the label.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: Theme.colors.background.secondary },
  logo: { width: 185, height: 62, flexGrow: 0 },
  summary: { flexDirection: 'row', gap: 12 },
  facts: { flex: 1, gap: 2 },
  share: { minHeight: 44, alignItems: 'center', justifyContent: 'flex-end', gap: 4 },
});
