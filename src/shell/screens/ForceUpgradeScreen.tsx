import { Image, StyleSheet, View } from 'react-native';
import { ImageAssets } from '@/components/assets';
import { LRVButton } from '@/components/core/LRVButton';
import { version } from '@/foundation/identity';
import { TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { openLink } from '@/platform/links';
import { useAppDispatch, useAppSelector } from '@/store';
import { setAppForceUpgradeData, setToast, type UpgradeButton } from '@/store/app/appSlice';
import { setOptionalUpgradeSkipedVersion } from '@/store/app/persistSlice';
import { NoticePage } from './NoticePage';

/** Offers a newer version. An optional one can be put off, or skipped for good. */
export default function ForceUpgradeScreen() {
  const dispatch = useAppDispatch();
  const { isUpdateAvailable, info } =
    useAppSelector((state) => state.APP_REDUCER.APP_FORCE_UPGRADE.data) ?? {};
  const skippedVersions = useAppSelector(
    (state) => state.PERSIST_REDUCER.OPTIONAL_UPGRADE_SKIPED_VERSIONS,
  );
  const buttons = info?.buttons ?? [];

  const press = async ({ type, url }: UpgradeButton) => {
    if (type === 'link') {
      const isOpened = !!url && (await openLink(url));
      if (!isOpened) dispatch(setToast({ show: true, message: '' }));
      return;
    }
    if (info?.type !== 'optional') return;
    if (type === 'skip') {
      dispatch(setOptionalUpgradeSkipedVersion([...(skippedVersions ?? []), version]));
    }
    dispatch(setAppForceUpgradeData({ data: null }));
  };

  const draw = (button: UpgradeButton) => (
    <View key={button.title} style={styles.button}>
      <LRVButton
        type="borderedFilledOrange"
        title={button.title}
        height={48}
        onPress={() => press(button)}
        testID={tID('forceupgrade/update-btn')}
      />
    </View>
  );

  if (!isUpdateAvailable) return <View style={styles.empty} />;

  return (
    <NoticePage isWhole>
      <Image
        source={ImageAssets.force_upgrade}
        style={styles.picture}
        resizeMode="contain"
        accessibilityRole="image"
        accessibilityLabel="Forceupgrade Logo"
        accessibilityHint="Image of pet"
        testID={tID('forceupgrade/pet-img')}
      />
      <TextView
        size={28}
        align="center"
        font={Theme.fonts.ZillaSlabSemiBold}
        color={Theme.colors.text.deepOrange}
        accessibilityRole="header"
        testID={tID('forceupgrade/header-txt')}
      >
        {info?.title}
      </TextView>
      <TextView
        size={16}
        align="center"
        color={Theme.colors.text.secondary}
        testID={tID('forceupgrade/sub-header-message-txt')}
      >
        {info?.description}
      </TextView>
      <View style={styles.links}>{buttons.filter(({ type }) => type === 'link').map(draw)}</View>
      <View style={styles.others}>{buttons.filter(({ type }) => type !== 'link').map(draw)}</View>
    </NoticePage>
  );
}

const styles = StyleSheet.create({
  empty: { flex: 1, backgroundColor: Theme.colors.background.primary },
  picture: { width: 183, height: 136 },
  links: { alignSelf: 'stretch', gap: 12, marginTop: 12 },
  others: { alignSelf: 'stretch', flexDirection: 'row', gap: 12 },
  button: { flexGrow: 1, flexShrink: 1, flexBasis: 'auto' },
});
