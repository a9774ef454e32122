import { StyleSheet, View } from 'react-native';
import { ImageAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { TextView, TouchableView } from '@/foundation/primitives';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import { pxToPercent, tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';

interface LRVCornerProps {
  /** The frame shows a photo already. */
  isAddPhoto: boolean;
  onPress: () => void;
}

/** The marks in a photo's corners, with the button to choose another one. */
export function LRVCorner({ isAddPhoto, onPress }: LRVCornerProps) {
  const { caption, color, width, icon } = looks[isAddPhoto ? 'photo' : 'empty'];
  return (
    <View style={styles.overlay}>
      {corners.map((corner) => (
        <View key={corner} style={[styles.mark, styles[corner], { borderColor: color }]} />
      ))}
      <TouchableView
        accessibilityRole="button"
        accessibilityLabel="Add a Photo"
        accessibilityHint="Tap to add your Pets photo"
        testID={tID('LRVAddMyPet/capturedImage')}
        style={[styles.button, { minWidth: width, backgroundColor: color }]}
        onPress={onPress}
      >
        <TextView
          size={15}
          font={Theme.fonts.PoppinsBold}
          color={Theme.colors.text.white}
          testID={tID('LRVAddMyPet/text')}
        >
          {caption}
        </TextView>
        <View style={styles.disc}>
          <Icon
            source={icon}
            size={40}
            accessible={false}
            testID={tID('LRVAddMyPet/iconForR_Camera-img')}
          />
        </View>
      </TouchableView>
    </View>
  );
}

const looks = {
  photo: {
    caption: AddPetTexts.CHANGE_PHOTO,
    color: Theme.colors.background.blueBold,
    width: 188,
    icon: ImageAssets.iconForG_Camera,
  },
  empty: {
    caption: AddPetTexts.ADD_PHOTO,
    color: Theme.colors.background.orange,
    width: 164,
    icon: ImageAssets.iconForR_Camera,
  },
};

const corners = ['topLeft', 'topRight', 'bottomLeft', 'bottomRight'] as const;

const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    top: pxToPercent(24),
    width: pxToPercent(302),
    maxWidth: '88%',
    height: pxToPercent(302),
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: 20,
    pointerEvents: 'box-none',
  },
  mark: { position: 'absolute', width: 32, height: 32, pointerEvents: 'none' },
  topLeft: { top: 0, left: 0, borderTopWidth: 2, borderLeftWidth: 2, borderTopLeftRadius: 16 },
  topRight: { top: 0, right: 0, borderTopWidth: 2, borderRightWidth: 2, borderTopRightRadius: 16 },
  bottomLeft: {
    bottom: 0,
    left: 0,
    borderBottomWidth: 2,
    borderLeftWidth: 2,
    borderBottomLeftRadius: 16,
  },
  bottomRight: {
    bottom: 0,
    right: 0,
    borderBottomWidth: 2,
    borderRightWidth: 2,
    borderBottomRightRadius: 16,
  },
  button: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingLeft: 20,
    paddingRight: 4,
    borderRadius: 24,
  },
  disc: { borderRadius: 20, backgroundColor: Theme.colors.background.secondary },
});
