import { useEffect } from 'react';
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';
import { ImageAssets } from '@/components/assets';
import { LRVButton } from '@/components/core/LRVButton';
import { TextView } from '@/foundation/primitives';
import { MaintenanceTexts } from '@/foundation/tables/texts/MaintenanceTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { onReturnToApp } from '@/platform/appState';
import { store, useAppSelector } from '@/store';
import { setIsTestingServer } from '@/store/app/appSlice';
import { initTestServer } from '@/store/app/requests';
import { NoticePage } from './NoticePage';

/** In place of the whole app while the services are down. Their first answer ends it. */
export default function Maintenance() {
  const isTesting = useAppSelector((state) => state.APP_REDUCER.IS_TESTING_SERVER);

  useEffect(() => onReturnToApp(testServer), []);

  return (
    <NoticePage>
      <Image
        source={ImageAssets.maintenance_warning}
        style={styles.warning}
        accessibilityRole="image"
        accessibilityLabel="Maintenance warning"
        accessibilityHint="Image of warning"
        testID={tID('maintenance/warn-img')}
      />
      <Image
        source={ImageAssets.maintenance_pet}
        style={styles.pet}
        accessibilityRole="image"
        accessibilityLabel="Maintenance Logo"
        accessibilityHint="Image of pet"
        testID={tID('maintenance/pet-img')}
      />
      <TextView
        size={32}
        align="center"
        font={Theme.fonts.ZillaSlabSemiBold}
        color={Theme.colors.text.orange}
        accessibilityRole="header"
        testID={tID('maintenance/header-txt')}
      >
        {MaintenanceTexts.HEADER}
      </TextView>
      <TextView
        size={16}
        align="center"
        color={Theme.colors.text.secondary}
        testID={tID('maintenance/header-message-txt')}
      >
        {MaintenanceTexts.HEADER_MESSAGE}
      </TextView>
      <View style={styles.activity}>
        {isTesting && <ActivityIndicator size="small" accessibilityLabel="Loading" />}
      </View>
      <TextView size={14} align="center" testID={tID('maintenance/message-txt')}>
        {MaintenanceTexts.MAINTENANCE_MESSAGE}
      </TextView>
      <View style={styles.refresh}>
        <LRVButton
          type="borderedFullWidthMini"
          title={MaintenanceTexts.REFRESH}
          disabled={isTesting}
          onPress={testServer}
          testID={tID('MyPets/Highlights/makeanappointment-btn')}
        />
      </View>
      <View style={styles.emergency}>
        <TextView size={14} align="center" testID={tID('maintenance/bottom-txt')}>
          {MaintenanceTexts.BOTTOM_MESSAGE}
        </TextView>
      </View>
    </NoticePage>
  );
}

function testServer() {
  store.dispatch(setIsTestingServer(true));
  store.dispatch(initTestServer({ latitude: 0, longitude: 0 }));
}

const styles = StyleSheet.create({
  warning: { position: 'absolute', top: 16, left: 16, width: 55, height: 55, zIndex: 1 },
  pet: { width: 187, height: 187 },
  activity: { height: 20 },
  refresh: { alignSelf: 'stretch' },
  emergency: {
    marginTop: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Theme.colors.common.gray,
  },
});
