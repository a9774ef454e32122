/*
 * Draws one card per topic, whose header opens and closes a list of contacts. A contact is split
 * into up to three pressable rows, to call, to text and to email, and a row hands its text to the
 * matching device function. Empty strings carry meaning throughout: they leave out a contact's
 * heading or one of its rows, so the data needs no separate flags.
 */
import { useState } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { openDialPad, openEmail, openSMSChat } from '@/foundation/device/contact';
import { TextView, TouchableView } from '@/foundation/primitives';
import { cardFrame } from '@/foundation/theme/cardFrame';
import { Theme } from '@/foundation/theme/Theme';

/** Ways to reach the chain. An empty text stands for a way that doesn't exist. */
interface Contact {
  /**
   * A heading within the opened card, apart from the card's own title. When empty, the rows stand
   * without one.
   */
  title: string;
  /** The number to call. */
  phone1: string;
  /** The number for text messages. */
  phone2: string;
  /**
   * Also serves as the React key of the contact, so contacts in one card need different emails.
   * Two with an empty email would share a key.
   */
  email: string;
}

/** The ways to reach the chain about one topic, below its title once that is pressed. */
export function Collider({ title, data }: { title: string; data: readonly Contact[] }) {
  // Held by the card itself, so opening one card doesn't close another. A card starts closed, and
  // its contacts aren't rendered until it is opened.
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <View style={styles.card}>
      <TouchableView
        style={styles.header}
        accessibilityRole="button"
        accessibilityLabel={title}
        accessibilityHint={`Double tap to ${isExpanded ? 'Collapse' : 'Expand'}`}
        aria-expanded={isExpanded}
        testID="/header/"
        onPress={() => setIsExpanded(!isExpanded)}
      >
        <TextView
          size={15}
          flex-s={1}
          font={Theme.fonts.PoppinsSemiBold}
          color={Theme.colors.text.secondary}
        >
          {title}
        </TextView>
        <Icon
          source={isExpanded ? IconAssets.arrowdarkGreyUp : IconAssets.arrowdarkGreyDown}
          size={20}
          accessible={false}
          testID="/image/"
        />
      </TouchableView>
      {isExpanded && data.map((contact) => <ContactWays key={contact.email} {...contact} />)}
    </View>
  );
}

/**
 * The two numbers aren't interchangeable: phone1 goes to the dial pad and phone2 to a text
 * message. A contact with phone2 '' shows just its Call and Email rows.
 */
const ContactWays = ({ title, phone1, phone2, email }: Contact) => (
  <View style={styles.contact}>
    {title !== '' && (
      <TextView size={15} font={Theme.fonts.PoppinsBold} color={Theme.colors.text.secondary}>
        {title}
      </TextView>
    )}
    <Way verb="Call" to={phone1} icon={IconAssets.call} iconSize={16} open={openDialPad} />
    <Way verb="Text" to={phone2} icon={IconAssets.chatIcon} iconSize={16} open={openSMSChat} />
    <Way verb="Email" to={email} icon={IconAssets.share_icon} iconSize={25} open={openEmail} />
  </View>
);

interface WayProps {
  verb: 'Call' | 'Text' | 'Email';
  /**
   * Shown, read out after the verb and passed to open unchanged, so it must be both readable and
   * something the device can dial or write to.
   */
  to: string;
  icon: ImageSourcePropType;
  iconSize: number;
  open: (to: string) => void;
}

/**
 * For an empty text this evaluates to false, which React renders as nothing, so the caller needs
 * no check. The verb does more than name the row: 'Email' also gives it a different colour from
 * the two phone rows.
 */
const Way = ({ verb, to, icon, iconSize, open }: WayProps) =>
  to !== '' && (
    <TouchableView
      style={styles.way}
      accessibilityRole="button"
      accessibilityLabel={`${verb} ${to}`}
      testID="/header/"
      onPress={() => open(to)}
    >
      <TextView
        size={15}
        flex-s={1}
        font={Theme.fonts.PoppinsBold}
        color={verb === 'Email' ? Theme.colors.text.newBlue : Theme.colors.text.deepOrange}
      >
        {to}
      </TextView>
      <Icon source={icon} size={iconSize} accessible={false} testID="/image/" />
    </TouchableView>
  );

const styles = StyleSheet.create({
  card: {
    ...cardFrame,
    paddingHorizontal: 16,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 56,
    paddingVertical: 8,
  },
  contact: { paddingBottom: 12 },
  way: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
});
