/*
 * Offers the terms of the plan as two downloads, one for each language. A TermsButton takes its
 * link from the payment details in the store and hands it to useDownloads, which reports the
 * progress that the mark beside the title shows. The address and headers are put together only
 * when the download asks for them, from the environment and user in the store. A language without
 * a link has a faded button that can't be pressed.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { useDownloads, type DownloadProgress } from '@/components/records/useDownloads';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { getWebRoot } from '@/foundation/config';
import { documentHeaders } from '@/foundation/device/documents';
import { TextView, TouchableView } from '@/foundation/primitives';
import { MY_PET_TEXTS as texts } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { startTrace } from '@/platform/performance';
import { useAppSelector } from '@/store';

/** The terms of the open pet's plan, to download in two languages. */
export const PlanTerms = () => (
  <View style={styles.terms}>
    <TextView size={15} color={Theme.colors.text.secondary} style={styles.title}>
      {texts.TERMS_AND_CONDITIONS}
    </TextView>
    <TermsButton code="En" name="English" title={texts.EN} />
    <TermsButton code="Es" name="Spanish" title={texts.ES} />
  </View>
);

interface TermsButtonProps {
  /**
   * Part of the store key, the file name, the analytic event and the test id. 'En' reads EnPDFLink
   * and saves as TermsCondition_En, so a new code needs a matching field in the payment details.
   */
  code: 'En' | 'Es';
  /** The name of the language. */
  name: string;
  /**
   * The text on the button, while name goes into the label that is read out.
   */
  title: string;
}

function TermsButton({ code, name, title }: TermsButtonProps) {
  const user = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO);
  const environment = useAppSelector((state) => state.PERSIST_REDUCER.ENV);
  const link = useAppSelector((state) => state.MY_PET_REDUCER.PAYMENT_DETAILS[`${code}PDFLink`]);
  const { progressOf, start } = useDownloads({ doneFor: 3000 });
  const file = `TermsCondition_${code}`;
  // Asks with the same file and link that start gets below; with other values the button would not
  // find its own download.
  const progress = progressOf(file, link);

  // Runs only with a link, as the button is disabled without one.
  const download = async () => {
    fireAnalyticEvent(`Terms_Conditions_Download_Clicked_${code}`);
    // Measures the whole download, since the trace stops after start has been awaited.
    const trace = startTrace('VwpPetPaymentDetails.Terms');
    await start(file, link, {
      // The link is only the part after the web root, which has to be awaited for the chosen
      // environment. The headers are made from the signed-in user.
      find: async () => ({
        address: (await getWebRoot(environment)) + link,
        headers: documentHeaders(user),
      }),
    });
    trace.stop();
  };

  return (
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel={`${texts.TERMS_AND_CONDITIONS_lable} ${name}`}
      accessibilityHint="Download file"
      aria-busy={progress === 'running'}
      disabled={!link}
      testID={tID(`MyPets/Highlights/PaymentDetails/termsAndCondition/${code}/file`)}
      style={[styles.button, !link && styles.missing]}
      onPress={download}
    >
      <TextView size={15} font={Theme.fonts.PoppinsBold} color={Theme.colors.text.newBlue}>
        {title}
      </TextView>
      <DownloadMark progress={progress} />
    </TouchableView>
  );
}

/**
 * Shows a spinner while running and a success icon when done. Any other progress, also undefined
 * before the first press, gives the download icon.
 */
const DownloadMark = ({ progress }: { progress: DownloadProgress | undefined }) =>
  progress === 'running' ? (
    <ActivityIndicator size={20} color={Theme.colors.text.newBlue} accessibilityLabel="Loading" />
  ) : (
    <Icon
      source={progress === 'done' ? IconAssets.success_Icon : IconAssets.in_download}
      size={20}
      accessible={false}
    />
  );

/**
 * The title takes the full width and so a row of its own, which leaves the next row for the two
 * buttons to share equally.
 */
const styles = StyleSheet.create({
  terms: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  title: { width: '100%' },
  button: {
    flex: 1,
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Theme.colors.common.shadowGrayBorder,
  },
  missing: { opacity: 0.4 },
});
