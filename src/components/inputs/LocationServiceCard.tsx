/*
 * Draws one wide pressable card: a picture on the left, and on the right a title above a pill that
 * looks like a button. The pill has no press handler of its own; a tap anywhere on the card calls
 * the caller's handler. What that handler does, and both texts, are left to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { ImageAssets } from '@/components/assets';
import { ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

const { common, text } = Theme.colors;

interface LocationServiceCardProps {
  title: string;
  /**
   * Drawn in the pill and also joined to the title in the card's spoken label: "Location is off"
   * and "Turn on" are read as "Location is off Turn on".
   */
  buttonTxt: string;
  onClick: () => void;
  /** No space above. */
  topZero?: boolean;
}

/** Invites the user to let the app know where the device is. */
export const LocationServiceCard = ({
  title,
  buttonTxt,
  onClick,
  topZero,
}: LocationServiceCardProps) => (
  <TouchableView
    style={[styles.card, !topZero && styles.below]}
    accessibilityRole="button"
    accessibilityLabel={`${title} ${buttonTxt}`}
    accessibilityHint="Tap to open device settings."
    testID={tID('home/EmergencyModel/enableLocSerBTN-txt')}
    onPress={onClick}
  >
    <ImageView
      source={ImageAssets.locationServiceImg}
      style={styles.picture}
      resizeMode="contain"
      accessibilityLabel="Location Map."
      testID={tID('home/EmergencyModel/talkForLoc-IMG')}
    />
    <View style={styles.words}>
      <TextView
        size={14}
        line-h={20}
        font={Theme.fonts.PoppinsBold}
        color={text.secondary}
        testID={tID('home/EmergencyModel/talkForLoc-txt')}
      >
        {title}
      </TextView>
      <View style={styles.pill}>
        <TextView
          size={14}
          font={Theme.fonts.PoppinsBold}
          color={text.white}
          testID={tID('home/EmergencyModel/enableLocSer-txt')}
        >
          {buttonTxt}
        </TextView>
      </View>
    </View>
  </TouchableView>
);

/**
 * `words` takes the width that the 80 wide picture leaves, so a long title wraps instead of
 * pushing past the card's edge.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 16,
    backgroundColor: common.shadowBlue,
  },
  below: { marginTop: 24 },
  picture: { width: 80, height: 80, flexGrow: 0 },
  words: { flex: 1, alignItems: 'flex-start', gap: 12 },
  pill: {
    paddingVertical: 7,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: text.newBlue,
  },
});
