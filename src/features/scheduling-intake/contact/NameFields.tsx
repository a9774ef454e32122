/*
 * Renders the two name inputs of the contact form and, below them, a hint with a button that opens
 * the sheet of name rules. Values and messages live in the form; this component adds a ref to the
 * second input and the state of the sheet. Typed text passes a letter filter on its way into the
 * form. The message that comes back is compared with known texts, which decides between an error
 * at the input and a spoken announcement.
 */
import { useRef } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { useAnnouncement } from '@/components/core/useAnnouncement';
import { LRVTextInput } from '@/components/inputs/LRVTextInput';
import { useSheet } from '@/components/overlays/useSheet';
import { TextView, TouchableView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { getKeyBoardType } from '@/foundation/theme/platformLayout';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { ContactForm } from './contactRules';
import { NameRulesSheet } from './NameRulesSheet';

/**
 * Shown on screen and also compared with what messageOf returns. The schema uses the same
 * constant, so the two have to change together.
 */
const { PLEASE_ENTER_A_VALID_NAME } = CommonTexts;

/**
 * The order here is the order on screen and in the announcement. The text in missing must be the
 * one that the schema gives for an empty field, since an input shows its error only when the
 * form's message equals it.
 */
const fields = [
  {
    name: 'firstName',
    label: CommonTexts.FIRST_NAME,
    placeholder: CommonTexts.ENTER_FIRST_NAME,
    autoComplete: 'given-name',
    missing: CommonTexts.FIRST_NAME_IS_REQUIRED,
  },
  {
    name: 'lastName',
    label: CommonTexts.LAST_NAME,
    placeholder: CommonTexts.ENTER_LAST_NAME,
    autoComplete: 'family-name',
    missing: CommonTexts.LAST_NAME_IS_REQUIRED,
  },
] as const;

/**
 * Drops whatever is not an unaccented Latin letter: "Ana-" becomes "Ana", and "Ana 2" does too.
 */
const onlyLetters = (typed: string) => typed.replace(/[^A-Za-z]/g, '');

/**
 * An empty name is not too short; it has the message for a missing one. A single letter cannot
 * pass the schema, whose pattern wants a letter at both ends and so two characters at least.
 */
const isTooShort = (name: string) => name.length === 1;

interface NameFieldsProps {
  form: ContactForm;
  /** Goes on after the last name. */
  onSubmitEditing: () => void;
}

/** First and last name, with a way to the rules for names while one of them has a single letter. */
export function NameFields({ form, onSubmitEditing }: NameFieldsProps) {
  // Lets the "next" key of the first input move the focus on to the second.
  const lastName = useRef<TextInput>(null);
  const { values, messageOf } = form;
  const { sheet, openSheet, closeSheet } = useSheet<'rules'>();
  // The hint below shows from the first letter on; a screen reader says it once the field was left.
  const wrong = fields.filter(({ name }) => messageOf(name) === PLEASE_ENTER_A_VALID_NAME);
  // With both names wrong their labels are joined by a comma in front of the message; with none
  // wrong the hook gets false instead of a text.
  useAnnouncement(
    wrong.length > 0 &&
      `${wrong.map(({ label }) => label).join(', ')}: ${PLEASE_ENTER_A_VALID_NAME}`,
  );

  return (
    <>
      <View style={styles.fields}>
        {fields.map(({ name, missing, ...field }) => (
          <View key={name} style={styles.field}>
            <LRVTextInput
              {...field}
              inputRef={name === 'lastName' ? lastName : undefined}
              {...form.field(name, onlyLetters)}
              maxLength={320}
              keyboardType={getKeyBoardType()}
              returnKeyType="next"
              onSubmitEditing={
                name === 'firstName' ? () => lastName.current?.focus() : onSubmitEditing
              }
              showErrorMessage={messageOf(name) === missing}
              testID={tID('createaccount/steps/completeonlineprofile//email')}
            />
          </View>
        ))}
      </View>
      {(isTooShort(values.firstName) || isTooShort(values.lastName)) && (
        <View style={styles.hint}>
          <TextView size={14} color={Theme.colors.text.secondary} flex-s={1}>
            {PLEASE_ENTER_A_VALID_NAME}
          </TextView>
          <TouchableView
            accessibilityRole="button"
            accessibilityLabel="Rules for names"
            accessibilityHint="Tap to see what a name may hold"
            testID={tID('calendar-input')}
            style={styles.info}
            onPress={() => openSheet('rules')}
          >
            <Icon
              source={IconAssets.infoIcon}
              size={22}
              accessible={false}
              testID={tID('/status/icn')}
            />
          </TouchableView>
        </View>
      )}
      <NameRulesSheet visible={sheet === 'rules'} onClose={closeSheet} />
    </>
  );
}

/**
 * Two fields of 150 and the gap of 12 need a width of 312 to share a row; with less the second
 * wraps, and flexGrow lets each fill its own row.
 */
const styles = StyleSheet.create({
  // Side by side, or one below the other on a narrow phone.
  fields: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  field: { flexGrow: 1, flexBasis: 150 },
  hint: { flexDirection: 'row', alignItems: 'center' },
  info: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
