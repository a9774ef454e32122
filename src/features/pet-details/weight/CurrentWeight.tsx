/*
 * Draws two cards side by side: the latest weight with its date, and the body condition score with
 * a badge and an animation. The score picks both from tables further down, while the words on the
 * badge come from the caller. Without a score the second card is left out, and the first takes the
 * whole width.
 */
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { LottieAnimations } from '@/components/assets/LottieAnimations';
import { Icon } from '@/components/core/Icon';
import { LottiePlayer } from '@/components/core/LottiePlayer';
import { TextView } from '@/foundation/primitives';
import { formatDate, readDate } from '@/foundation/rules/dates';
import { MY_PET_TEXTS } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { cardFrame } from '@/foundation/theme/cardFrame';
import { careLooks } from '@/foundation/theme/careLooks';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { WeightReading } from '@/store/records/types';

interface CurrentWeightProps {
  /**
   * Undefined when no weight is on file. The card then stays, with another heading and no number
   * before the unit.
   */
  reading: WeightReading | undefined;
  /** From 1, far too thin, to 9, far too heavy; 0 while nobody has looked. */
  score: number;
  /** The score in the services' words. */
  status: string;
}

/** What a pet weighs now, and whether that is good for it. */
export const CurrentWeight = ({ reading, score, status }: CurrentWeightProps) => (
  <View style={styles.row}>
    <WeightCard reading={reading} />
    {score !== 0 && <ScoreCard score={score} status={status} />}
  </View>
);

function WeightCard({ reading }: Pick<CurrentWeightProps, 'reading'>) {
  // Serves as the visible heading and as the start of the spoken label, for example 'Weight as of
  // Mar 5, 2024'.
  const heading = reading
    ? `Weight as of ${formatDate(readDate(reading.RecordedDate), 'shortDay')}`
    : 'Weight not available';

  // `accessible` makes the card a single element for screen readers, so its label has to hold all
  // that the texts inside show: 'Weight as of Mar 5, 2024, 11.5, lbs'.
  return (
    <View
      accessible
      accessibilityLabel={`${heading}, ${reading?.Weight ?? ''}, lbs`}
      style={styles.card}
    >
      <TextView {...strong}>{heading}</TextView>
      <TextView size={36} font={GTWalsheimBold} color={text.secondary} style={styles.weight}>
        {reading?.Weight}
        <TextView size={18} color={text.darkGray}>
          {' lbs'}
        </TextView>
      </TextView>
    </View>
  );
}

function ScoreCard({ score, status }: Pick<CurrentWeightProps, 'score' | 'status'>) {
  // Score 4 has no badge in the table and falls back to `unsure`, as would a fraction such as 4.5.
  // A score of 8 gives `bad`, with its red icon and light red ground.
  const { icon, color, backgroundColor } = badges[score] ?? unsure;

  // Read as one element too, with the score's number at the end. That number is in the label only;
  // on the screen the status and the animation stand for it. A score outside the table of
  // animations gets the one for 5.
  return (
    <View
      accessible
      accessibilityLabel={`${MY_PET_TEXTS.BODY_CONDITON_SCORE}. ${status} ${score}`}
      style={styles.card}
    >
      <TextView {...strong}>{MY_PET_TEXTS.BODY_CONDITON_SCORE}</TextView>
      <View style={[styles.badge, { backgroundColor }]}>
        <Icon
          source={icon}
          size={18}
          accessible={false}
          testID={tID('petdetails/wightSuccess-img')}
        />
        <TextView size={13} flex-s={1} font={PoppinsSemiBold} color={color}>
          {status}
        </TextView>
      </View>
      <LottiePlayer source={bodies[score] ?? bodies[5]} style={styles.body} />
    </View>
  );
}

/**
 * These constants stand below the components that use them. That works because they are read only
 * when a component renders, after the whole module has run.
 */
const { background, common, text } = Theme.colors;
const { GTWalsheimBold, PoppinsBold, PoppinsSemiBold } = Theme.fonts;
const strong = { size: 14, 'line-h': 20, font: PoppinsBold, color: text.secondary } as const;

interface Badge {
  icon: ImageSourcePropType;
  color: string;
  backgroundColor: string;
}

/**
 * The fallback, and also the base of the next two badges: a change here reaches `good` and `poor`
 * wherever they don't set a value of their own.
 */
const unsure: Badge = {
  icon: IconAssets.circleCloseIcon,
  color: careLooks.soon.words,
  backgroundColor: background.sendClientID,
};
/**
 * Differs from the fallback in icon and word colour, and keeps its background.
 */
const good: Badge = { ...unsure, icon: IconAssets.tickIcon, color: text.green };
const poor: Badge = { ...unsure, backgroundColor: common.lightYellow };
/**
 * Built without the base, so changes to `unsure` don't reach it.
 */
const bad: Badge = {
  icon: IconAssets.circleCloseRedIcon,
  color: careLooks.overdue.words,
  backgroundColor: common.lightRed,
};

/** The badge for each score. */
const badges: Partial<Record<number, Badge>> = {
  1: poor,
  2: poor,
  3: poor,
  5: good,
  6: good,
  7: poor,
  8: bad,
  9: bad,
};

/** The animation of a pet for each score. There is none for 4, which looks like 5. */
const bodies = [
  LottieAnimations.pet_weight_lottie_0,
  LottieAnimations.pet_weight_lottie_1,
  LottieAnimations.pet_weight_lottie_2,
  LottieAnimations.pet_weight_lottie_3,
  LottieAnimations.pet_weight_lottie_5,
  LottieAnimations.pet_weight_lottie_5,
  LottieAnimations.pet_weight_lottie_6,
  LottieAnimations.pet_weight_lottie_7,
  LottieAnimations.pet_weight_lottie_8,
  LottieAnimations.pet_weight_lottie_9,
];

/**
 * The height of the placeholders that Weight shows while loading. The cards don't use it, as their
 * content sets their height; when that changes much, adjust this too, or the page will jump once
 * loaded.
 */
export const WEIGHT_CARD_HEIGHT = 240;

/**
 * The row stretches both cards to the same height, and the automatic margins of `weight` centre
 * the number in the room that is left. `alignSelf` keeps the badge as narrow as its content.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  card: {
    ...cardFrame,
    flex: 1,
    gap: 8,
    padding: 12,
  },
  weight: { marginVertical: 'auto' },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 12,
  },
  body: { width: '100%', maxWidth: 128, aspectRatio: 1, alignSelf: 'center' },
});
