/*
 * Draws the three stages of a visit in a row, joined by lines. One boolean decides everything: the
 * first step is always done, and the other two are current and pending in care, or done and
 * current afterwards. `Step` turns the state into an icon, a text style and the spoken label.
 */
import { StyleSheet, View } from 'react-native';
import { ImageAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { TextView } from '@/foundation/primitives';
import { VisitTrackerTexts } from '@/foundation/tables/texts/VisitTrackerTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

/**
 * The keys are also the type of a step's state and the words a screen reader says after its text,
 * so renaming one changes what is heard.
 */
const icons = {
  done: ImageAssets.success_tick,
  current: ImageAssets.progress_active,
  pending: ImageAssets.progress_inactive,
};

interface StepProps {
  text: string;
  state: keyof typeof icons;
  textID: string;
  iconID: string;
  /**
   * The first step has none before it, so it draws no line.
   */
  isFirst?: boolean;
}

/** How far the pet's visit is: checked in, getting care, ready for pickup. */
export const VisitSteps = ({ isInCare }: { isInCare: boolean }) => (
  <View style={styles.steps}>
    <Step
      isFirst
      text={VisitTrackerTexts.CHECKEDIN}
      state="done"
      textID="AptTrackProgress/checked-in-txt"
      iconID="AptTrackProgress/checkedin"
    />
    <Step
      text={VisitTrackerTexts.GETTING_CARE}
      state={isInCare ? 'current' : 'done'}
      textID="AptTrackProgress/care-txt"
      iconID="AptTrackProgress/Getting_care"
    />
    <Step
      text={VisitTrackerTexts.READY_PICKUP}
      state={isInCare ? 'pending' : 'current'}
      textID="AptTrackProgress/ready-for-txt"
      iconID="AptTrackProgress/ready_for_pickup"
    />
  </View>
);

/**
 * `accessible` makes icon and text one element for a screen reader. The label adds the state,
 * which is otherwise told only by icon, size and weight.
 */
const Step = ({ text, state, textID, iconID, isFirst }: StepProps) => (
  <View style={styles.step} accessible accessibilityLabel={`${text}, ${state}`}>
    {!isFirst && <View style={styles.line} />}
    <Icon source={icons[state]} size={28} accessible={false} testID={tID(iconID)} />
    <TextView
      size={state === 'current' ? 15 : 13}
      align="center"
      font={state === 'current' ? Theme.fonts.PoppinsBold : Theme.fonts.PoppinsRegular}
      color={Theme.colors.text.secondary}
      testID={tID(textID)}
    >
      {text}
    </TextView>
  </View>
);

/**
 * At the full width of 420 each step is 140 wide. The line reaches from -70 to 70, from one step's
 * centre to the next, and its margins of 20 leave it 100 long. An icon takes 14 to each side of
 * its centre, so a gap of 6 remains. A top of 13 and a height of 2 put the line's middle at 14,
 * half the icon's 28; a new icon size must change these numbers too.
 */
const styles = StyleSheet.create({
  steps: { width: '100%', maxWidth: 420, flexDirection: 'row' },
  step: { flex: 1, alignItems: 'center', gap: 8, paddingHorizontal: 4 },
  // From the icon of the step before to that of this step.
  line: {
    position: 'absolute',
    top: 13,
    left: '-50%',
    right: '50%',
    height: 2,
    marginHorizontal: 20,
    backgroundColor: Theme.colors.common.shadowGrayBorder,
  },
});
