/*
 * Draws six empty cards, with bars for the text and circles for the buttons, inside `Loading`.
 * `withTimes` switches two things that belong together: the taller card and the two time shapes in
 * it. The cards never change order or number, so their index will do as key.
 */
import { StyleSheet, View } from 'react-native';
import { Loading } from '@/components/core/Loading';
import { Theme } from '@/foundation/theme/Theme';

/** As many as a search finds at once; each as high as the card that will stand there. */
export const HospitalPlaceholders = ({ withTimes = false }: { withTimes?: boolean }) => (
  <Loading style={styles.list}>
    {Array.from({ length: 6 }, (_, index) => (
      <View key={index} style={[styles.card, withTimes && styles.withTimes]}>
        <View style={[styles.line, styles.name]} />
        <View style={styles.line} />
        <View style={styles.buttons}>
          <View style={styles.button} />
          <View style={styles.button} />
        </View>
        {withTimes && (
          <View style={styles.times}>
            <View style={styles.time} />
            <View style={styles.time} />
          </View>
        )}
      </View>
    ))}
  </Loading>
);

const { background, common } = Theme.colors;

/**
 * The card clips what sticks out, so heights must add up. Inside the border the round buttons end
 * at 16 + 14 + 10 + 12 + 10 + 44 = 106, within 130. The times end at 106 + 10 + 58 + 44 = 218,
 * which needs the 288. Their margin of -36 takes them back from the padding of 52 to 16.
 */
const styles = StyleSheet.create({
  list: { gap: 8 },
  card: {
    height: 130,
    paddingTop: 16,
    paddingLeft: 52,
    paddingRight: 24,
    gap: 10,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: background.shadedGray,
    overflow: 'hidden',
  },
  withTimes: { height: 288 },
  line: { height: 12, maxWidth: 260, borderRadius: 6, backgroundColor: common.animatedLoader },
  name: { width: '60%', height: 14 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { width: 44, height: 44, borderRadius: 22, backgroundColor: common.animatedLoader },
  times: { flexDirection: 'row', gap: 6, marginTop: 58, marginLeft: -36 },
  time: { width: 112, height: 44, borderRadius: 20, backgroundColor: common.animatedLoader },
});
