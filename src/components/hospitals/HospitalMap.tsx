/*
 * Builds an HTML map page from a hospital's name and the parameters of its map link, then shows it
 * in MapPage. Building is asynchronous, so a spinner covers the area until MapPage reports that it
 * has loaded.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View, type DimensionValue } from 'react-native';
import { getEmbedMapHTMLContent, getJsonFromUrl } from '@/foundation/device/mapPage';
import { Theme } from '@/foundation/theme/Theme';
import type { HospitalRecord } from '@/store/hospitals/types';
import { MapPage } from './MapPage';

interface HospitalMapProps {
  hospital: HospitalRecord;
  /** In points, or a part of what it stands in. */
  height: DimensionValue;
  accessibilityLabel: string;
}

/** Where a hospital is. The map only shows: what lies around it takes the touches. */
export function HospitalMap({ hospital, height, accessibilityLabel }: HospitalMapProps) {
  // The effect depends on these two values and not on the record, so a new record object with the
  // same name and link does not build the page again.
  const { HospitalName, GoogleMapUrl } = hospital;
  const [page, setPage] = useState('');
  const [isLoaded, setIsLoaded] = useState(false);

  useEffect(() => {
    // Each run of the effect has its own flag, cleared on unmount or before the next run. A page
    // that is finished late for an earlier hospital therefore cannot replace the newer one.
    let isCurrent = true;
    const { daddr, query_place_id } = getJsonFromUrl(GoogleMapUrl ?? '');
    getEmbedMapHTMLContent(HospitalName, daddr, query_place_id).then((built) => {
      if (isCurrent) setPage(built);
    });
    return () => {
      isCurrent = false;
    };
  }, [HospitalName, GoogleMapUrl]);

  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={accessibilityLabel}
      style={[styles.map, { height }]}
    >
      {page !== '' && <MapPage html={page} onLoad={() => setIsLoaded(true)} />}
      {!isLoaded && (
        <ActivityIndicator
          accessibilityLabel="Loading"
          color={Theme.colors.background.orange}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  map: {
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    overflow: 'hidden',
    backgroundColor: Theme.colors.common.shadowBlue,
    pointerEvents: 'none',
  },
});
