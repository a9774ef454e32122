/*
 * Offers a link that opens a sheet, and a button in the sheet that archives the open pet or brings
 * it back. One flag in the store, `showArchived`, decides the direction and with it the words, the
 * request and the local change. The pet changes its place in the local lists first and the request
 * follows. Success repeats the local change and leads on to the pet's page, or only shows a
 * message if the user has left; failure turns the change round.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { CardButton } from '@/components/core/CardButton';
import { Held } from '@/components/core/Held';
import { Icon } from '@/components/core/Icon';
import { Title } from '@/components/core/Title';
import { useIsHeld } from '@/components/core/useHold';
import { useSend } from '@/components/core/useSend';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { useSheet } from '@/components/overlays/useSheet';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView, TouchableView } from '@/foundation/primitives';
import { AddPetTexts } from '@/foundation/tables/texts/AddPetTexts';
import { MY_PET_TEXTS as texts } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo } from '@/navigation';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { initGetRecommendedAppointments } from '@/store/home/requests';
import { setShowArchived } from '@/store/home/slice';
import type { PetItem } from '@/store/home/types';
import { initUpdateHiddenPets, initUpdateLocalHiddenPets } from '@/store/profile/requests';

/** Archives the open pet, or brings it back. A pet that has died stays where it is. */
export function ArchivePet() {
  // The check sits outside `Archive`, so that the hooks in there can count on a pet. With no pet
  // open nothing is drawn.
  const pet = useAppSelector((state) => state.HOME_REDUCER.PetItem);
  return pet && !pet.DeceasedPet && <Archive pet={pet} />;
}

function Archive({ pet }: { pet: PetItem }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // Tells how the open pet is being shown and is not read from the pet itself, so it has to be
  // kept in step whenever the pet is moved.
  const isArchived = useAppSelector((state) => state.HOME_REDUCER.showArchived);
  const user = useAppSelector((state) => state.PERSIST_REDUCER.USER_INFO);
  // Without a user the name is an empty string and both ids are undefined.
  const { UserName: userName = '', ClientGuid: clientId, UserMembershipId: userId } = user ?? {};
  const { sheet, openSheet, closeSheet, afterSheet } = useSheet<'archive'>();
  const isHeld = useIsHeld();
  const words = isArchived ? unarchiving : archiving;
  const petId = pet.PatientGuid;

  /** The pet's place in the lists as they are now: they may have been loaded anew. */
  const move = (showOrHide: boolean) => {
    // Read from the store and not through a hook, because the callbacks below run long after the
    // render that made them.
    const petList = store.getState().HOME_REDUCER.AllPetList;
    dispatch(initUpdateLocalHiddenPets({ petList, petId, showOrHide }));
  };

  // The callbacks keep the `isArchived` of the moment of sending, so a later change of the flag
  // can't turn their direction round. Every way out of them has to call `end`, on success as on
  // failure.
  const [isMoving, change] = useSend((end) => {
    fireAnalyticEvent(isArchived ? 'Profile_Unhide_Pets' : 'Profile_Hide_Pets');
    // For a pet that is not archived this is `move(true)` and goes with "Hide" in the request; for
    // an archived one it is `move(false)` and goes with "Show". It comes before the request, so
    // the lists change without waiting for the answer.
    move(!isArchived);
    dispatch(
      initUpdateHiddenPets({
        petId,
        userName,
        showOrHide: isArchived ? 'Show' : 'Hide',
        onSuccess() {
          // A list that came meanwhile still had the pet in its old place.
          move(!isArchived);
          // Asked for only after the change was accepted; a refused one leaves the appointments as
          // they are.
          dispatch(initGetRecommendedAppointments({ clientId, userId, isQuiet: true }));
          // Looked up when the answer comes, not at the press. On the page the sheet has to go
          // before the next page opens, hence `afterSheet`, and the return keeps the message below
          // from being shown as well.
          if (navigation.isFocused()) {
            return end(() => afterSheet(() => goTo('ReviewPet', { petId, isPetDetails: true })));
          }
          // The name and the closing words make one sentence, such as "Mochi has been archived."
          end(undefined, `${pet.Name} ${words.done}`);
          // The pet's other pages show it where it is now.
          if (store.getState().HOME_REDUCER.PetItem?.PatientGuid === petId) {
            // If another pet has been opened meanwhile, the flag stays as it is, since it would
            // now speak of that one.
            dispatch(setShowArchived(!isArchived));
          }
        },
        onError() {
          // The opposite of the first move: a pet moved with `true` is moved again with `false`.
          // Only this pet is put back, so whatever else has changed in the list stays.
          move(isArchived);
          end();
        },
      }),
    );
  });

  // The link and the sheet's button both show the waiting state of the same change. "Cancel" is
  // disabled while something is held.
  return (
    <>
      <Held>
        <CardButton
          type="buttonWithIconGreenBG"
          title={words.link}
          iconSrc={IconAssets.ic_greenArchiveIcon}
          iconSize="medium"
          paddingRight={14}
          isWaiting={isMoving}
          accessibilityHint="Tap to activate"
          testID={tID('home/archived-btn')}
          onPress={() => openSheet('archive')}
        />
      </Held>
      <LRVBottomSheet
        visible={sheet === 'archive'}
        backDrop={closeSheet}
        isShowHomeIndicator
        openDropSheetCallout={words.link}
        closeBtnAccessibilityLabel="Close"
        closeBtnAccessibilityHint="Tap to close the sheet"
      >
        <View style={styles.content}>
          <Title>{words.title}</Title>
          {words.paragraphs.map((paragraph) => (
            <TextView key={paragraph} size={15} color={Theme.colors.text.secondary}>
              {paragraph}
            </TextView>
          ))}
          <CardButton
            type="buttonIconOrange"
            title={words.button}
            iconSrc={IconAssets.ic_orangeArchiveIcon}
            isWaiting={isMoving}
            accessibilityHint={`Tap to ${words.button.toLowerCase()}`}
            testID={tID('home/archived-btn')}
            onPress={change}
          />
          <TouchableView
            accessibilityRole="button"
            accessibilityLabel="Cancel"
            accessibilityHint="Tap to close the sheet"
            testID={tID('preventivecare/call-a-hospital-btn')}
            style={styles.cancel}
            disabled={isHeld}
            onPress={closeSheet}
          >
            <TextView
              size={15}
              font={Theme.fonts.PoppinsSemiBold}
              color={Theme.colors.text.newBlue}
            >
              Cancel
            </TextView>
            <Icon source={IconAssets.ic_blueRightArrow} size={18} accessible={false} />
          </TouchableView>
        </View>
      </LRVBottomSheet>
    </>
  );
}

/**
 * The paragraphs also serve as React keys, so no two of them may be the same. The button's text is
 * put into its hint in lower case: "Archive my pet" gives "Tap to archive my pet".
 */
const archiving = {
  link: 'Archive this pet',
  title: 'Are you sure?',
  paragraphs: [
    texts.ARCHIVED_A_PET_INFO,
    texts.USEFULL_INFORMATION_ARCHIVED,
    texts.SHOW_TO_ARCHIVED,
  ],
  button: texts.ARCHIVED_A_PET,
  done: AddPetTexts.ARCHIVED_CONFIRMATION,
};

/**
 * Needs the same keys as `archiving`, because the component picks one of the two and reads both
 * alike.
 */
const unarchiving = {
  link: 'Unarchive this pet',
  title: 'Unarchive your pet',
  paragraphs: [
    texts.UNARCHIVED_A_PET_INFO,
    texts.USEFULL_INFORMATION_UNARCHIVED,
    texts.SHOW_TO_UNRCHIVED,
  ],
  button: texts.UNARCHIVED_A_PET,
  done: 'has been unarchived.',
};

/**
 * A least height, not a fixed one, lets the row grow with larger text.
 */
const styles = StyleSheet.create({
  content: { gap: 14, paddingTop: 8 },
  cancel: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
});
