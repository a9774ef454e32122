import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { CardIcon } from '@/components/core/CardIcon';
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
export function PlanTerms() {
  const user = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO);
  const environment = useAppSelector((state) => state.PERSIST_REDUCER.ENV);
  const payment = useAppSelector((state) => state.MY_PET_REDUCER.PAYMENT_DETAILS);
  const { progressOf, start } = useDownloads({ doneFor: 3000 });

  const linkOf = { En: payment.EnPDFLink, Es: payment.EsPDFLink };

  const download = async (code: 'En' | 'Es') => {
    const link = linkOf[code];
    fireAnalyticEvent(`Terms_Conditions_Download_Clicked_${code}`);
    const trace = startTrace('VwpPetPaymentDetails.Terms');
    await start(`TermsCondition_${code}`, link, {
      find: async () => ({
        address: (await getWebRoot(environment)) + link,
        headers: documentHeaders(user),
      }),
      isSilent: true,
    });
    trace.stop();
  };

  return (
    <View style={styles.terms}>
      <TextView size={15} color={Theme.colors.text.secondary} style={styles.title}>
        {texts.TERMS_AND_CONDITIONS}
      </TextView>
      {LANGUAGES.map(({ code, name, title }) => (
        <TouchableView
          key={code}
          accessibilityRole="button"
          accessibilityLabel={`${texts.TERMS_AND_CONDITIONS_lable} ${name}`}
          accessibilityHint="Download file"
          aria-busy={progressOf(`TermsCondition_${code}`, linkOf[code]) === 'running'}
          disabled={!linkOf[code]}
          testID={tID(`MyPets/Highlights/PaymentDetails/termsAndCondition/${code}/file`)}
          style={[styles.button, !linkOf[code] && styles.missing]}
          onPress={() => download(code)}
        >
          <TextView size={15} font={Theme.fonts.PoppinsBold} color={Theme.colors.text.newBlue}>
            {title}
          </TextView>
          <DownloadMark progress={progressOf(`TermsCondition_${code}`, linkOf[code])} />
        </TouchableView>
      ))}
    </View>
  );
}

const LANGUAGES = [
  { code: 'En', name: 'English', title: texts.EN },
  { code: 'Es', name: 'Spanish', title: texts.ES },
] as const;

const DownloadMark = ({ progress }: { progress: DownloadProgress | undefined }) =>
  progress === 'running' ? (
    <ActivityIndicator size={20} color={Theme.colors.text.newBlue} accessibilityLabel="Loading" />
  ) : (
    <CardIcon
      source={progress === 'done' ? IconAssets.success_Icon : IconAssets.in_download}
      size={20}
      accessible={false}
    />
  );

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
