/*
 * Shows a bottom sheet in which the client settles on one address before it is saved.
 * ConfirmAddress handles opening and closing, while Choice holds what is picked and whether the
 * consent box is ticked. The picked address leaves through onSave; the parent sends it and reports
 * back through progress.
 */
import { useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Held } from '@/components/core/Held';
import { Icon } from '@/components/core/Icon';
import { Title } from '@/components/core/Title';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { TextView, TouchableView } from '@/foundation/primitives';
import { SettingsTexts } from '@/foundation/tables/texts/SettingsTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { AddressValidationReply, PostalAddress } from '@/store/profile/types';
import { SaveBar } from '../shared/SaveBar';
import { AddressBox } from './AddressBox';

/**
 * The pair belongs to one check: `typed` is what was sent to it, and `reply` is its answer.
 */
export interface CheckedAddress {
  /** The address as the client has typed it. */
  typed: PostalAddress;
  /** The address as the post office writes it, if it knows it. */
  reply: AddressValidationReply;
}

interface ChoiceProps extends CheckedAddress {
  progress: ComponentProps<typeof SaveBar>['progress'];
  /**
   * Receives the one address that was picked, so the parent needn't know which box it came from.
   */
  onSave: (address: PostalAddress) => void;
  /** Discards the new address. */
  onCancel: () => void;
}

interface ConfirmAddressProps extends ChoiceProps {
  /**
   * Passed separately from the address data, so the sheet can be hidden while that data stays in
   * place.
   */
  visible: boolean;
  /** Back to the form, which keeps the new address. */
  onClose: () => void;
}

/** Has the client confirm an address that the post office writes otherwise, or doesn't know. */
export const ConfirmAddress = ({ visible, onClose, ...choice }: ConfirmAddressProps) => (
  <LRVBottomSheet
    visible={visible}
    isShowHomeIndicator
    openDropSheetCallout="Confirm your address"
    closeBtnAccessibilityLabel={SettingsTexts.BOTTOM_CLOSE}
    closeBtnAccessibilityHint={SettingsTexts.BOTTOM_CLOSEHINT}
    backDrop={onClose}
  >
    <Choice {...choice} />
  </LRVBottomSheet>
);

/**
 * Lists the typed address and, if the reply has one, the corrected address. Without a correction
 * there is a single box, and the title asks to confirm instead of warning.
 */
function Choice({ typed, reply, progress, onSave, onCancel }: ChoiceProps) {
  const suggested = reply.CorrectedAddress;
  // The starting value is read only when Choice mounts. With a correction the suggested box is
  // picked at once and saving is possible without another tap. Without one nothing is picked, so
  // the client has to choose the typed address and tick the box first.
  const [chosen, setChosen] = useState<'entered' | 'suggested' | undefined>(
    suggested ? 'suggested' : undefined,
  );
  // The checkbox is rendered only while 'entered' is chosen, and a choice never goes back to
  // undefined, so a ticked box implies that an address was picked. The tick survives a switch to
  // the suggestion and back.
  const [isAccepted, setIsAccepted] = useState(false);

  return (
    <View style={styles.sheet}>
      <Title size={20}>
        {suggested ? SettingsTexts.POSTAL_WARNING : SettingsTexts.CONFIRM_ADDRESS}
      </Title>
      <Held style={styles.sheet}>
        <AddressBox
          title={SettingsTexts.ORIGINAL_ADDRESS}
          address={typed}
          isChosen={chosen === 'entered'}
          accessibilityLabel={SettingsTexts.ADA_SELECT_ORIGINAL_ADDRESS}
          accessibilityHint={SettingsTexts.ADA_SELECT_ORIGINAL_ADDRESS_HINT}
          testID="shipping_address/entered"
          onChoose={() => setChosen('entered')}
        />
        {suggested && (
          <AddressBox
            title={SettingsTexts.SUGGESTED_ADDRESS}
            address={suggested}
            isChosen={chosen === 'suggested'}
            accessibilityLabel={SettingsTexts.SELECT_MSG}
            accessibilityHint={SettingsTexts.SELECT_MSG_SUGGECT}
            testID="shipping_address/suggested"
            onChoose={() => setChosen('suggested')}
          />
        )}
        {chosen === 'entered' && (
          <TouchableView
            style={styles.consent}
            accessibilityRole="checkbox"
            accessibilityLabel={SettingsTexts.CHECK_BOX}
            accessibilityHint={SettingsTexts.CHECK_BOXHONT}
            aria-checked={isAccepted}
            testID={tID('shipping_address/checkbox')}
            onPress={() => setIsAccepted(!isAccepted)}
          >
            <Icon
              source={isAccepted ? IconAssets.checkBox_check : IconAssets.checkBox_uncheck}
              size={32}
              accessible={false}
            />
            <TextView size={13} flex-s={1} color={Theme.colors.text.secondary}>
              {SettingsTexts.ADDRESS_INFO_CORRECT}
            </TextView>
          </TouchableView>
        )}
      </Held>
      <SaveBar
        progress={progress}
        cancel={{
          accessibilityHint: SettingsTexts.CANCEL_BOTTONHINT,
          testID: 'shipping_address/cancel-btn-2',
          onPress: onCancel,
        }}
        save={{
          title: SettingsTexts.CONTINUE,
          enabled: chosen === 'suggested' || isAccepted,
          accessibilityHint: SettingsTexts.CONTINUE_HINT,
          testID: 'shipping_address/save-changes-btn-2',
          // For 'suggested' the corrected address is saved. For 'entered' it is the reply's own
          // EnteredAddress, and the typed one only if the reply has none.
          onPress: () =>
            onSave((chosen === 'suggested' ? suggested : reply.EnteredAddress) ?? typed),
        }}
        saved={{
          accessibilityHint: SettingsTexts.SAVE_HINT,
          testID: 'shipping_address/saved-btn-2',
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 16 },
  consent: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
});
