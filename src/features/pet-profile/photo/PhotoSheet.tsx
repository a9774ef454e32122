import { useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { useSendInPassing } from '@/components/core/useSend';
import { PetSheet, type PetSheetState } from '@/components/pet-form/PetSheet';
import { TextView, TouchableView } from '@/foundation/primitives';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { choosePhoto, takePhoto } from '@/platform/photo';
import { pickPhoto } from './pickPhoto';

interface PhotoSheetProps extends PetSheetState {
  /** Gets the photo in base64, or nothing when the user came back without one. */
  onPick: (photo: string | undefined) => void;
  /** What stands below the two sources. */
  children?: ReactNode;
}

/** Asks where a pet's photo comes from, and has the user choose it there. */
export function PhotoSheet({ onPick, children, ...sheet }: PhotoSheetProps) {
  const { visible } = sheet;
  const isWanted = useRef(visible);
  useEffect(() => {
    isWanted.current = visible;
    return () => {
      isWanted.current = false;
    };
  }, [visible]);

  // The second half of a double tap would count as coming back without a photo.
  const [, choose] = useSendInPassing(async (end, pick: typeof choosePhoto) => {
    const photo = await pickPhoto(pick);
    end();
    // Who has closed the sheet meanwhile has thought better of it.
    if (isWanted.current) onPick(photo);
  });

  return (
    <PetSheet title={AddPetTexts.PHOTOTITLE} {...sheet}>
      <Sources onChoose={choose} />
      {children}
    </PetSheet>
  );
}

const SOURCES = [
  {
    text: AddPetTexts.CHOOSE_PHOTO,
    icon: IconAssets.gallryIcon,
    hint: 'Tap to choose from library',
    pick: choosePhoto,
  },
  {
    text: AddPetTexts.TAKE_PHOTO,
    icon: IconAssets.cameraIcon,
    hint: 'Tap to take a new photo',
    pick: takePhoto,
  },
];

const Sources = ({ onChoose }: { onChoose: (pick: typeof choosePhoto) => void }) => (
  <View style={styles.sources}>
    {SOURCES.map(({ text, icon, hint, pick }) => (
      <TouchableView
        key={text}
        accessibilityRole="button"
        accessibilityLabel={text}
        accessibilityHint={hint}
        testID={tID('addpet/open-btn')}
        style={styles.source}
        onPress={() => onChoose(pick)}
      >
        <Icon source={icon} size={24} accessible={false} testID={tID('addpet/paw-img')} />
        <TextView
          size={15}
          font={Theme.fonts.PoppinsSemiBold}
          color={Theme.colors.text.secondary}
          style={styles.text}
        >
          {text}
        </TextView>
        <Icon source={IconAssets.ForwardIcon} size={16} accessible={false} />
      </TouchableView>
    ))}
  </View>
);

const styles = StyleSheet.create({
  sources: { gap: 12 },
  source: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Theme.colors.common.gray,
  },
  text: { flex: 1 },
});
