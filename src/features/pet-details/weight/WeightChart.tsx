import { useFocusEffect } from '@react-navigation/native';
import { Image, type ImageSource } from 'expo-image';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadFailure } from '@/components/core/LoadFailure';
import { Placeholder } from '@/components/core/Placeholder';
import { SectionTitle } from '@/components/core/SectionTitle';
import type { Progress } from '@/components/core/useLoad';
import { documentHeaders, getWeightChartUrl } from '@/foundation/device/documents';
import { cardFrame } from '@/foundation/theme/cardFrame';
import { isTablet, tID } from '@/foundation/theme/scaling';
import { PATIENCE } from '@/platform/timeLimit';
import { store } from '@/store';

/** The curve of a pet's weights, as the services draw it. */
export function WeightChart({ patientId }: { patientId: string }) {
  const [progress, setProgress] = useState<Progress>('loading');
  /** Kept as one object: for each new one, the picture would be loaded again. */
  const [source, setSource] = useState<ImageSource>();
  const fail = () => setProgress('failed');

  const load = () => {
    findChart(patientId).then(setSource, fail);
  };
  // eslint-disable-next-line react-hooks/exhaustive-deps -- another pet has a page of its own
  useEffect(load, []);

  // A picture that never comes would be waited for without an end.
  useFocusEffect(
    useCallback(() => {
      if (progress !== 'loading') return undefined;
      const timer = setTimeout(() => setProgress('failed'), PATIENCE);
      return () => clearTimeout(timer);
    }, [progress]),
  );

  const retry = () => {
    setSource(undefined);
    setProgress('loading');
    load();
  };

  return (
    <View style={styles.card}>
      <SectionTitle size={16}>Weight chart</SectionTitle>
      <View style={styles.picture}>
        {progress === 'loading' && <Placeholder height={CHART_HEIGHT} />}
        {progress === 'failed' && (
          <LoadFailure
            what="weight-chart"
            message="We couldn’t load the weight chart."
            onRetry={retry}
          />
        )}
        {progress !== 'failed' && source && (
          <Image
            source={source}
            // Not cached: with the next weight the picture changes, but not its address.
            cachePolicy="none"
            contentFit="contain"
            accessible
            accessibilityLabel="Weight chart is displayed"
            testID={tID('Highlights/AccordianScreens/weighttracker/weight-graph-image')}
            onLoad={() => setProgress('loaded')}
            onError={fail}
            style={StyleSheet.absoluteFill}
          />
        )}
      </View>
    </View>
  );
}

async function findChart(patientId: string): Promise<ImageSource> {
  const { ENV, USER_INFO } = store.getState().PERSIST_REDUCER;
  return {
    uri: await getWeightChartUrl(ENV, patientId),
    headers: { ...documentHeaders(USER_INFO), username: USER_INFO?.UserName ?? '' },
  };
}

export const CHART_HEIGHT = isTablet ? 400 : 250;

const styles = StyleSheet.create({
  card: {
    ...cardFrame,
    gap: 12,
    padding: 12,
  },
  picture: { height: CHART_HEIGHT, justifyContent: 'center' },
});
