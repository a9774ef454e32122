/*
 * Draws the two parts of a DietPass: a notice of how long it holds, and a button that downloads it
 * as a PDF. Whether the pass has expired is decided by the caller, so the notice compares no dates
 * itself and only turns the expiry into text. The button holds no state either: progress and press
 * handler go straight on to `PdfButton`.
 */
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { TextView } from '@/foundation/primitives';
import { formatDate, readDate } from '@/foundation/rules/dates';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { PdfButton } from './PdfButton';
import type { DownloadProgress } from './useDownloads';

interface DietPassValidityProps {
  /** As the services write it. */
  expiry: string | null | undefined;
  /**
   * Wins over the date: when true, the red notice and the advice to renew take the place of "Valid
   * until", whatever `expiry` holds.
   */
  isExpired: boolean;
  testID: string;
}

/** How long the card for a therapeutic diet holds. */
export const DietPassValidity = ({ expiry, isExpired, testID }: DietPassValidityProps) => {
  // An empty string stands for no date to show. The "Valid until" line is then left out, while the
  // heading with the card icon stays.
  const date = formatDate(readDate(expiry), 'shortDay');
  return (
    <View style={styles.validity}>
      <View style={styles.row}>
        <Icon
          source={IconAssets.ic_creditCard_icon}
          size={20}
          accessibilityLabel="Dietpass"
          testID={tID('download/icon')}
        />
        <TextView size={14} color={text.secondary}>
          DietPass
        </TextView>
      </View>
      {isExpired ? (
        <>
          <View style={styles.row}>
            <Icon
              source={IconAssets.redTick}
              size={18}
              accessibilityLabel="DPX Expired Icon"
              testID={tID('download/dietpass')}
            />
            <TextView size={13} font={Theme.fonts.PoppinsSemiBold} color={text.redBold}>
              Expired
            </TextView>
          </View>
          <TextView size={13} color={text.secondary}>
            {RENEW}
          </TextView>
        </>
      ) : (
        date !== '' && (
          <TextView size={14} font={Theme.fonts.PoppinsMedium} testID={tID(testID)}>
            {`Valid until: ${date}`}
          </TextView>
        )
      )}
    </View>
  );
};

const RENEW = "Please contact your vet to update your pet's therapeutic diet.";

interface DietPassButtonProps {
  progress: DownloadProgress | undefined;
  testID: string;
  onPress: () => void;
}

/** Downloads the card; a shop may take an expired one, too. */
export const DietPassButton = ({ testID, ...button }: DietPassButtonProps) => (
  <PdfButton title="Download DietPass (PDF)" testID={tID(testID)} {...button} />
);

/**
 * May stand below the components that use it, since they read it only when drawn, after the whole
 * module has run.
 */
const { text } = Theme.colors;

const styles = StyleSheet.create({
  validity: { gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
