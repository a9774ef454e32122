/*
 * Renders two checkbox rows, one for e-mail and one for text messages and phone, from a table of
 * entries. The component keeps no state of its own: a row reads its boolean from the form's
 * values, and a press writes the opposite back through the form and marks the field as touched.
 * Texts and test IDs come from the table, so the rows differ in data and in the line drawn above
 * the second.
 */
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { TextView, TouchableView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { ContactForm } from './contactRules';

const { PoppinsBold, PoppinsSemiBold } = Theme.fonts;
const { secondary, txtGray } = Theme.colors.text;

/**
 * An entry's name is the key into the form's values and the React key at once, so it has to be a
 * field of the contact form and must not occur twice. Because of "as const" the names stay literal
 * types, which lets values[name] be checked, and ids stays a tuple that is taken apart by
 * position: box, image, title.
 */
const choices = [
  {
    name: 'optUpdatesToEmail',
    title: CommonTexts.EMAIL,
    spokenTitle: CommonTexts.EMAIL,
    text: CommonTexts.EMAIL_CONTENT_FOR_REACH_OUT,
    ids: ['reachout/optemailaction-btn', 'reachout/optemailcheck-img', 'reachout/emailheading-lbl'],
    textID: 'reachout/emailoptupdatesummary-lbl',
  },
  {
    name: 'optConsent',
    title: `${CommonTexts.MF_TEXT_SMS} & ${CommonTexts.MF_PHONE}`,
    spokenTitle: CommonTexts.MF_PHONE,
    text: CommonTexts.PHONE_SMS_CONTENT_FOR_REACH_OUT,
    ids: [
      'reachout/optphonecallaction-btn',
      'reachout/optphonecallcheckbox-img',
      'reachout/phonecallheading-lbl',
    ],
    textID: 'reachout/phone_smsupdatesummary-lbl',
  },
] as const;

/** Asks for leave to send offers. */
export const MarketingChoices = ({ form: { values, setValue, touch } }: { form: ContactForm }) => (
  <View style={styles.block}>
    <View>
      <TextView size={15} font={PoppinsBold} color={secondary} accessibilityRole="header">
        {CommonTexts.MARKET_PREF}:
      </TextView>
      <TextView size={14} color={txtGray}>
        {CommonTexts.OPTION_SELECTION}
      </TextView>
    </View>
    {choices.map(({ name, title, spokenTitle, text, ids: [boxID, imageID, titleID], textID }) => {
      // Icon, checked state and spoken label all follow from this one value, so they cannot
      // disagree.
      const isChosen = values[name];
      return (
        <View key={name} style={name === 'optConsent' && styles.divided}>
          <TouchableView
            style={styles.choice}
            accessibilityRole="checkbox"
            accessibilityState={{ checked: isChosen }}
            aria-checked={isChosen}
            accessibilityLabel={`checkbox ${isChosen ? 'selected' : 'not selected'} ${spokenTitle}`}
            testID={tID(boxID)}
            onPress={() => {
              // The new value comes from the one that was rendered: false stores true, and after
              // the next render a press stores false again.
              setValue(name, !isChosen);
              touch(name);
            }}
          >
            <Icon
              source={isChosen ? IconAssets.checkBox_check : IconAssets.checkBox_uncheck}
              size={28}
              accessible={false}
              testID={tID(imageID)}
            />
            <TextView size={15} font={PoppinsSemiBold} color={secondary} testID={tID(titleID)}>
              {title}
            </TextView>
          </TouchableView>
          <TextView size={12} color={txtGray} testID={tID(textID)}>
            {text}
          </TextView>
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 12, marginTop: 12 },
  divided: {
    paddingTop: 12,
    borderTopWidth: 1,
    borderColor: Theme.colors.common.horizontalGray,
  },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 48 },
});
