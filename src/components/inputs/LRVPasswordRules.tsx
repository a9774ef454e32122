/*
 * Draws one line for each rule, with a tick or a cross that follows from the password as it stands
 * at this drawing. No result is stored: new `passwordText` checks the rules again. `partsOf` cuts
 * a rule's text into pieces that sit in one line but have test ids of their own.
 */
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LRVIcons } from '@/components/core/LRVIcons';
import { TextView } from '@/foundation/primitives';
import { meetsPasswordRule } from '@/foundation/rules/passwords';
import { Theme } from '@/foundation/theme/Theme';

interface LRVPasswordRulesProps {
  /** `key` stands after the first part of a rule's text. */
  data: readonly { id: string; value: string; key?: string }[];
  passwordText: string;
}

/** The rules for a password, ticked off while it is typed. */
export const LRVPasswordRules = ({ data, passwordText }: LRVPasswordRulesProps) =>
  data.map(({ id, value, key }) => {
    // The rule is found by its `id`; `value` is only what the user reads.
    const isMet = meetsPasswordRule(id, passwordText);
    return (
      <View key={id} style={styles.rule}>
        <LRVIcons
          iconName={isMet ? IconAssets.tickIcon : IconAssets.crossIcon}
          w={20}
          h={20}
          accessibilityLabel={`Validation Status Icon: ${isMet ? 'done' : 'missing'}`}
          accessibilityHint="this is the icon of the status of password validation"
          testID={`passwordrules-icons-${id}-${isMet ? 'greentick' : 'redcross'}`}
        />
        <TextView {...text} flex-s={1}>
          {partsOf(value, key).map(([part, words]) => (
            <TextView key={part} {...text} testID={`passwordrules-text-${part}-${id}`}>
              {words}
            </TextView>
          ))}
        </TextView>
      </View>
    );
  });

/** "1 number (0-9)": what is asked for, and which characters that are. */
function partsOf(rule: string, key = '') {
  // "1 number (0-9)" splits into "1 number " and "0-9)". The split takes the bracket away, so it
  // is put back, followed by `key`. A text without a bracket stays one piece with `key` at its
  // end.
  const [name, characters] = rule.split('(');
  return characters === undefined
    ? [['key-value', name + key]]
    : [
        ['key', `${name}(${key}`],
        ['value', characters],
      ];
}

/**
 * Given to the outer text and to its pieces alike, so they look like one sentence.
 */
const text = { size: 15, color: Theme.colors.text.secondary };

const styles = StyleSheet.create({
  rule: { flexDirection: 'row', alignItems: 'center', gap: 8, marginVertical: 5 },
});
