/*
 * Draws how far the check-in has come, as a row of circles over a grey line. The number of circles
 * comes from the route names, less one when nothing is due, and the given step is capped to that
 * number. Each circle then compares its place with the capped step: a tick before it, a dot at it,
 * nothing after it.
 */
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { ImageView } from '@/foundation/primitives';
import { Theme } from '@/foundation/theme/Theme';
import { STEPS } from '@/navigation/routes';
import { useAppSelector } from '@/store';

/** As many circles as there are pages. The services may have added a question, which has no page. */
const COUNT = STEPS.checkIn.filter((name) => name.startsWith('Questionnaire')).length;

/** How far the client is in the check-in; the last question always has the last circle. */
export function ProgressCircles({ step }: { step: number }) {
  const questions = useAppSelector((state) => state.SCHEDULE_REDUCER.PrecheckinQuestion);
  // Without questions there is nothing to count, so the row is left out. The hook has already run
  // above, which keeps the order of hooks the same in each render.
  if (!questions.length) return null;

  // Only a list that is there and empty counts. When the sixth question or its list is missing,
  // the chain gives undefined, which isn't 0, and no circle is taken away.
  const isNothingDue = questions[5]?.data?.datatype?.answers?.length === 0;
  const count = COUNT - (isNothingDue ? 1 : 0);
  // If COUNT were 6 and nothing due, count would be 5, and step 6 would show as "Step 5 of 5".
  const current = Math.min(step, count);

  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={`Step ${current} of ${count}`}
      style={styles.row}
    >
      <View style={styles.line} />
      {Array.from({ length: count }, (_, index) => index + 1).map((circle) => (
        <View
          key={circle}
          style={[
            styles.circle,
            circle < current && styles.done,
            circle === current && styles.current,
          ]}
        >
          {circle < current && (
            <ImageView source={IconAssets.ic_checkmark} resizeMode="contain" style={styles.tick} />
          )}
          {circle === current && <View style={styles.dot} />}
        </View>
      ))}
    </View>
  );
}

const { background, common } = Theme.colors;

/**
 * The line's middle lies at 9 + 1 = 10, half of a circle's height of 20; change these together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 12 },
  line: {
    position: 'absolute',
    top: 9,
    left: 0,
    right: 0,
    height: 2,
    backgroundColor: common.gray,
  },
  circle: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 10,
    borderColor: common.gray,
    backgroundColor: background.secondary,
  },
  done: { borderColor: background.progressCircle },
  current: { borderColor: background.progressBubble },
  tick: { width: 12, height: 12, flexGrow: 0 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: background.progressBubble },
});
