/*
 * Fills the sheet that comes before a code is sent: the destination, the consent text of the
 * channel, a link to the other channel and the button that asks for the code. It keeps no state
 * and sends nothing itself; both presses are passed to the parent, which starts the request or
 * changes the sheet.
 */
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { channels, type Channel } from '@/components/codes/channels';
import { Icon } from '@/components/core/Icon';
import { LRVButton } from '@/components/core/LRVButton';
import { Title } from '@/components/core/Title';
import { TextView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { InsteadLink } from './InsteadLink';

interface SendCodeProps {
  channel: Channel;
  /** A telephone number or an e-mail address. */
  destination: string;
  /**
   * Leads to the send sheet of the other channel; no code is requested by this press.
   */
  onInstead: () => void;
  /**
   * The parent starts the request and moves on to the verify sheet in the same call, so this
   * component is gone before the answer arrives.
   */
  onSend: () => void;
}

/** Shows where a code will go, and asks for it. */
export const SendCode = ({ channel, destination, onInstead, onSend }: SendCodeProps) => (
  <>
    <Title testID={tID('guest-validation/text/title-lablel')}>
      {CommonTexts.LETS_GET_VERIFIED}
    </Title>
    <Line>{CommonTexts.WE_NEED_TO_CONFIRM_YOUR_CONSTACT}</Line>
    <Line isStrong>{CommonTexts.WHERE_SHOULD_WE_SEND_YOUR_CODE}</Line>
    <View style={styles.destination}>
      <Icon
        source={IconAssets.checkBox_check}
        size={24}
        accessibilityLabel="The code goes to"
        testID={tID('reachout/optemailcheck-img')}
      />
      <TextView
        size={15}
        font={Theme.fonts.PoppinsSemiBold}
        color={Theme.colors.text.secondary}
        style={styles.address}
        testID={tID('reachout/emailheading-lbl')}
      >
        {destination}
      </TextView>
    </View>
    <Line>{channels[channel].consent}</Line>
    <Line>{CommonTexts.THE_CODE_SENT_MUST_BE_USED_WITHIN}</Line>
    <InsteadLink channel={channel} onPress={onInstead} />
    <LRVButton
      type="borderedFilledOrange"
      title={CommonTexts.SEND_VERIFICATION_CODE}
      height={48}
      accessibilityHint={`Sends a code to ${destination}`}
      testID={tID('schedule/reachout/nextaction-btn')}
      onPress={onSend}
    />
  </>
);

/**
 * Strong lines are size 15 in semi-bold, others 14 in regular. SendCode may use this constant
 * above its declaration because it is rendered only after the whole module has been evaluated.
 */
const Line = ({ children, isStrong }: { children: string; isStrong?: boolean }) => (
  <TextView
    size={isStrong ? 15 : 14}
    font={isStrong ? Theme.fonts.PoppinsSemiBold : Theme.fonts.PoppinsRegular}
    color={Theme.colors.text.secondary}
    testID={tID('guest-validation/text/verificaiton-lablel')}
  >
    {children}
  </TextView>
);

/**
 * In address, flex gives the text the width left beside the icon, and a minWidth of 0 lets it
 * become narrower than its longest word.
 */
const styles = StyleSheet.create({
  destination: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  // A long mail address breaks anywhere.
  address: { flex: 1, minWidth: 0 },
});
