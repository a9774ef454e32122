/*
 * Edits the delivery address and has it checked before it is saved. On submit, checkAddress sends
 * the typed address for validation. A valid one goes straight to saveAddress, while any other
 * reply opens the ConfirmAddress sheet, whose choice goes to saveAddress as well. `send` hands out
 * an `end` callback that must be passed along until the step is over, and `progress` is shared by
 * the page's save bar and the sheet's.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';
import { IconAssets } from '@/components/assets';
import type { End } from '@/components/core/useSend';
import { FieldError } from '@/components/inputs/field/FieldError';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { useSheet } from '@/components/overlays/useSheet';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { SettingsTexts } from '@/foundation/tables/texts/SettingsTexts';
import { getKeyBoardType } from '@/foundation/theme/platformLayout';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goBack, useHeaderAction } from '@/navigation';
import { useTrace } from '@/platform/performance';
import { useAppDispatch } from '@/store';
import { isRefusal } from '@/store/api';
import { initValidateAddress } from '@/store/profile/requests';
import type { PostalAddress } from '@/store/profile/types';
import { SaveBar } from '../shared/SaveBar';
import { addressOf, toPostalAddress, updateShippingAddressSchema, type Address } from './address';
import { ClientFormPage } from './ClientFormPage';
import { ConfirmAddress, type CheckedAddress } from './ConfirmAddress';
import { StateField } from './StateField';
import { useClientForm } from './useClientForm';

/** Where the shop delivers to. The post office has a say in how the address is written. */
export default function ShippingAddress() {
  const dispatch = useAppDispatch();
  // checkAddress is hoisted, so it can be named here. It reads `send` only on submit, after this
  // result has been unpacked.
  const client = useClientForm({
    valuesOf: addressOf,
    schema: updateShippingAddressSchema,
    onSubmit: checkAddress,
  });
  const { form, canSave, progress, send, save } = client;
  const { values, errors } = form;
  // Undefined until a check needs the client's word. It isn't cleared when the sheet closes;
  // `sheet` alone decides whether the sheet is visible.
  const [checked, setChecked] = useState<CheckedAddress>();
  const { sheet, openSheet, closeSheet } = useSheet<'confirm'>();
  // The return key goes from the first line to this one and then to the city, where the chain
  // ends.
  const secondLine = useRef<TextInput>(null);
  const cityField = useRef<TextInput>(null);
  useTrace('ShippingAddress');

  useHeaderAction({
    left: {
      icon: IconAssets.ic_left_arrow_blue,
      testId: tID('Profile/YourProfile/header/left-btn'),
      label: 'Back',
      hint: 'Tap here to go to previous screen.',
      goTo() {
        fireAnalyticEvent('ShippingAddress_Exit');
        return 'back';
      },
    },
  });

  useEffect(() => {
    fireAnalyticEvent('ShippingAddress_ScreenView');
  }, []);

  function checkAddress(address: Address): void {
    // Fixed at submit, so the check, the sheet and the fallback in the save work on the same
    // address.
    const typed = toPostalAddress(address);
    send((end) => {
      dispatch(
        initValidateAddress({
          ...typed,
          County: '',
          onAddressValidationSuccess(reply) {
            // No sheet is needed here. The same `end` is passed on, so the check and the save
            // count as one sending. The reply's EnteredAddress is preferred, with the typed one as
            // fallback.
            if (reply.IsValidAddress) return saveAddress(end, reply.EnteredAddress ?? typed);
            // Set before the sheet is opened, because ConfirmAddress is rendered only when there
            // is a checked address.
            setChecked({ typed, reply });
            // This sending ends without a save. Confirming in the sheet starts a new one with its
            // own `end`.
            end(() => openSheet('confirm'));
          },
          // A failed check saves nothing and doesn't reset the form, so the typed address stays
          // there.
          onAddressValidationError: () => end(),
        }),
      );
    });
  }

  // Reached in two ways: from a check that found the address valid, and from the sheet. In both
  // cases the caller supplies the `end` of the sending that is under way.
  const saveAddress = (end: End, address: PostalAddress) => {
    const { AddressLine1, AddressLine2, City, State, ZipCode } = address;
    // Logged when an address is really on its way to be saved. A submit that only opens the sheet
    // isn't counted until the client confirms.
    fireAnalyticEvent('ShippingAddress_SaveClick');
    // The profile names the first line Address, whereas a postal address names it AddressLine1;
    // the other fields keep their names.
    save(
      end,
      { Address: AddressLine1, AddressLine2, City, State, ZipCode, isAddressUpdate: true },
      {
        // Runs for a direct save too, where no sheet was opened. For a save from the sheet,
        // closing waits until the success has been shown.
        onSavedShown() {
          closeSheet();
          fireAnalyticEvent('ShippingAddress_SaveSuccess');
        },
        // The kind of failure decides what becomes of the typed values: a refusal resets the form,
        // and anything else only closes the sheet.
        onFailed(failure) {
          fireAnalyticEvent('ShippingAddress_SaveFailure');
          // A refused address is discarded. After any other failure it may be saved, or was never sent: the
          // form keeps it for the next try.
          if (isRefusal(failure)) discard();
          else closeSheet();
        },
      },
    );
  };

  // Serves the sheet's cancel button as well as a refused save. Closing the sheet by other means
  // calls closeSheet alone, which keeps the new address in the form.
  const discard = () => {
    closeSheet();
    form.reset();
  };

  // Address and city count as missing when they have an error, the zip code only when it is empty.
  // A zip code that is filled in but rejected shows its own message instead, so it isn't reported
  // as missing.
  const isIncomplete = !!errors.address || !!errors.city || !values.zipcode;

  return (
    <ClientFormPage
      {...client}
      foot={
        <SaveBar
          // While the sheet is open, its own buttons tell how far the saving is.
          progress={sheet ? undefined : progress}
          cancel={{
            accessibilityHint: SettingsTexts.CANCELHINT,
            testID: 'shipping_address/cancel-btn-1',
            onPress: goBack,
          }}
          save={{
            title: SettingsTexts.SAVE_SHIPPING,
            enabled: canSave,
            accessibilityHint: SettingsTexts.SAVE_SHIPPINGHINT,
            testID: 'shipping_address/save-changes-btn-1',
            onPress: form.submit,
          }}
          saved={{
            accessibilityHint: SettingsTexts.SAVE_HINT,
            testID: 'shipping_address/saved-btn-1',
          }}
        />
      }
    >
      <TextView
        size={15}
        color={Theme.colors.text.secondary}
        accessibilityLabel={SettingsTexts.ADA_SHIPPING_MESSAGE}
      >
        {SettingsTexts.SHIPPING_MESSAGE}
      </TextView>
      <LRVTextInput
        {...form.field('address')}
        // What is missing is said once for all fields, below them.
        errorMessage=""
        isInvalid={!!errors.address}
        label={SettingsTexts.ADDRESS}
        placeholder={SettingsTexts.ENTER_ADDRESS}
        maxLength={40}
        autoComplete="address-line1"
        returnKeyType="next"
        onSubmitEditing={() => secondLine.current?.focus()}
        testID={tID('shipping_address/address')}
      />
      <View>
        <LRVTextInput
          {...form.field('address2')}
          inputRef={secondLine}
          label={SettingsTexts.ADDRESS2}
          placeholder={SettingsTexts.ENTER_ADDRESS2}
          maxLength={40}
          autoComplete="address-line2"
          returnKeyType="next"
          onSubmitEditing={() => cityField.current?.focus()}
          testID={tID('shipping_address/address2')}
        />
        <TextView size={13} style={styles.optional}>
          {CommonTexts.OPTIONAL}
        </TextView>
      </View>
      <LRVTextInput
        {...form.field('city', (typed) => typed.replace(/[^A-Za-z ]/g, '').slice(0, 25))}
        inputRef={cityField}
        errorMessage=""
        isInvalid={!!errors.city}
        label={SettingsTexts.CITY}
        placeholder={SettingsTexts.ENTER_CITY}
        keyboardType={getKeyBoardType()}
        returnKeyType="done"
        testID={tID('shipping_address/city')}
      />
      <View style={styles.row}>
        <View style={styles.state}>
          <StateField state={values.state} onChoose={(state) => form.setValue('state', state)} />
        </View>
        <View style={styles.zipCode}>
          <LRVTextInput
            {...form.field('zipcode', (typed) => typed.replace(/\D/g, '').slice(0, 5))}
            errorMessage=""
            isInvalid={errors.zipcode !== undefined}
            label={SettingsTexts.ZIPCODE}
            placeholder={SettingsTexts.ENTER_ZIPCODE}
            keyboardType="numeric"
            autoComplete="postal-code"
            returnKeyType="done"
            testID={tID('shipping_address/zipcode')}
          />
        </View>
      </View>
      {!!errors.zipcode && <FieldError font={Theme.fonts.PoppinsBold}>{errors.zipcode}</FieldError>}
      {isIncomplete && (
        <FieldError font={Theme.fonts.PoppinsBold}>Please enter required field(s).</FieldError>
      )}

      {checked && (
        <ConfirmAddress
          {...checked}
          visible={sheet === 'confirm'}
          progress={progress}
          onSave={(address) => send((end) => saveAddress(end, address))}
          onCancel={discard}
          onClose={closeSheet}
        />
      )}
    </ClientFormPage>
  );
}

const styles = StyleSheet.create({
  // Lies at the end of the label's line.
  optional: { position: 'absolute', top: 7, right: 0 },
  row: { flexDirection: 'row', gap: 16 },
  state: { flex: 1 },
  zipCode: { width: 110 },
});
