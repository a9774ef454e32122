/*
 * Shows the current pet from the store and leads away from it: back, to another pet through a
 * selector, or to another page through a menu. A single `sheet` value says which of the two is
 * open, so they cannot be open together. A choice in the selector closes it, changes the pet in
 * the store, clears the page's filter and opens the overview. The header holds no pet of its own;
 * the new one reaches it through the store's selectors.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useLayoutEffect } from 'react';
import { Pressable, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Held } from '@/components/core/Held';
import { IconButton } from '@/components/core/IconButton';
import { useIsShut } from '@/components/core/useHold';
import { SideMenuModel } from '@/components/menu/SideMenuModel';
import { useSheet } from '@/components/overlays/useSheet';
import { TextView } from '@/foundation/primitives';
import { getImage, getPetImageUrl } from '@/foundation/rules/petPictures';
import type { RecordCategoryId } from '@/foundation/tables/recordCategories';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { leavePetPage, useOpenPetPage } from '@/navigation';
import { onHardwareBack } from '@/platform/hardwareBack';
import { useAppDispatch, useAppSelector } from '@/store';
import { initFilterAction } from '@/store/records/requests';
import { choosePet } from './choosePet';
import { PetPicture } from './PetPicture';
import { PetSelector } from './PetSelector';

interface LRVPetProfileHeaderProps {
  /** The records that the page shows. Their filter goes when the user turns to another pet. */
  selectedRecordId?: RecordCategoryId;
}

/** The top of every page about the current pet: the way back, to the other pets and to its pages. */
export function LRVPetProfileHeader({ selectedRecordId }: LRVPetProfileHeaderProps) {
  const dispatch = useAppDispatch();
  const openPetPage = useOpenPetPage();
  const pet = useAppSelector((state) => state.HOME_REDUCER.PetItem);
  // Selecting just the guid spares the header a render when something else in the list changes. It
  // is undefined while the list is empty.
  const firstPet = useAppSelector((state) => state.HOME_REDUCER.PetList[0]?.PatientGuid);
  const isArchived = useAppSelector((state) => state.HOME_REDUCER.showArchived);
  // While it is set, this photo is shown in place of the pet's own picture.
  const newPhoto = useAppSelector((state) => state.ADDPET_REDUCER.SELECTED_PHOTO);
  const { sheet, openSheet, closeSheet, afterSheet } = useSheet<'pets' | 'menu'>();
  const openPets = () => openSheet('pets');
  // The back button stands outside `Held`, so it is disabled through this flag.
  const isShut = useIsShut();

  // A page that was opened before any pet was chosen shows the first one.
  useLayoutEffect(() => {
    // Nothing happens while the list is still empty; the effect runs again when `firstPet`
    // arrives. As a layout effect it runs before the browser or phone paints, and once a pet is
    // chosen it leaves that choice alone.
    if (pet === null && firstPet) choosePet(firstPet);
  }, [pet, firstPet]);

  // The phone's own back button knows nothing of where the user came from.
  useFocusEffect(useCallback(() => onHardwareBack(() => true), []));

  const turnTo = (patientGuid: string) => {
    closeSheet();
    // The remaining steps go to `afterSheet` as one callback, so that they stay together and in
    // order: first the pet, then the filter, then the page.
    afterSheet(() => {
      choosePet(patientGuid);
      // This also runs when the user picks the pet that is already current, which makes that a way
      // to drop the filter. A page without records of its own passes 0.
      dispatch(initFilterAction({ action: 'clear', id: selectedRecordId ?? 0 }));
      // Navigation comes last, so the overview opens when the store has already been told of the
      // new pet.
      openPetPage('PetDetailsScreen', { petId: patientGuid });
    });
  };

  // The picture with the name and the arrow beside it open the same selector. `PetSelector` is
  // mounted only while it is open, so its own state starts afresh each time; the menu stays
  // mounted and is told through `visible`.
  return (
    <View style={styles.header}>
      <HeaderButton
        icon={IconAssets.back}
        size={40}
        label="Back"
        hint="Tap to go to previous screen"
        disabled={isShut}
        onPress={leavePetPage}
      />
      <Held style={styles.rest}>
        {/* For a keyboard and a screen reader, the pet selector's own button does the same. */}
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={openPets}
          testID={tID('petDetails/touch')}
          style={styles.pet}
        >
          <PetPicture
            photo={newPhoto ? getImage(newPhoto, '', true) : getPetImageUrl(pet)}
            species={pet?.PetInformation?.SpeciesDescription ?? ''}
            isArchived={isArchived}
            accessibilityLabel="pet"
            testID={ICON}
            style={styles.photo}
          />
          <TextView
            accessibilityRole="header"
            // A browser names the page by its own headline, not by the pet on all of them.
            aria-level={2}
            size={16}
            line-h={20}
            font={Theme.fonts.PoppinsBold}
            color={Theme.colors.text.secondary}
            numberOfLines={2}
            testID={tID('home/header/patDetails/linkHeader-ICON')}
            style={styles.name}
          >
            {pet?.Name}
          </TextView>
        </Pressable>
        <HeaderButton
          icon={IconAssets.Petdropdown}
          size={24}
          label="Pet Selector"
          hint="Tap to change the pet"
          onPress={openPets}
        />
        <View style={styles.menu}>
          <HeaderButton
            icon={IconAssets.ic_hamburger}
            size={24}
            label="Hamburger Menu"
            hint="Tap to navigate to Pet records screen."
            onPress={() => openSheet('menu')}
          />
        </View>
        {sheet === 'pets' && <PetSelector onChoose={turnTo} onClose={closeSheet} />}
        <SideMenuModel visible={sheet === 'menu'} onClose={closeSheet} afterSheet={afterSheet} />
      </Held>
    </View>
  );
}

/**
 * `label` and `hint` are not drawn; they become the accessibility texts. The other fields go to
 * `IconButton` under their own names.
 */
interface HeaderButtonProps {
  icon: ImageSourcePropType;
  size: number;
  label: string;
  hint: string;
  disabled?: boolean;
  onPress: () => void;
}

/**
 * The pet's picture and the icons of all header buttons share this id, so a lookup by it finds
 * several elements. The labels are what tells the buttons apart.
 */
const ICON = tID('home/header/linkHeader-ICON');

const HeaderButton = ({ label, hint, ...button }: HeaderButtonProps) => (
  <IconButton
    {...button}
    accessibilityLabel={label}
    accessibilityHint={hint}
    testID={tID('petDetails/touch')}
    iconTestID={ICON}
  />
);

/**
 * `pet` and `name` may shrink while the buttons keep their size, so a long name wraps to two lines
 * and is then cut, without pushing the arrow out. The automatic margin of `menu` takes up the free
 * space and holds the menu button at the far edge.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 64,
    paddingHorizontal: 6,
    paddingVertical: 6,
    backgroundColor: Theme.colors.background.secondary,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.08)',
    zIndex: 1,
  },
  rest: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  pet: {
    flexShrink: 1,
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginLeft: 4,
  },
  photo: { width: 40, height: 40, borderRadius: 20 },
  // A browser would keep a long word whole, beneath the arrow.
  name: { flexShrink: 1, minWidth: 0 },
  menu: { marginLeft: 'auto' },
});
