import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { IconAssets, ImageAssets } from '@/components/assets';
import { CardIcon } from '@/components/hospitals/CardIcon';
import { LRVPetListView } from '@/components/pets/LRVPetListView';
import { useOpenPet } from '@/components/pets/useOpenPet';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { HomeTexts } from '@/foundation/tables/texts/HomeTexts';
import { wantsLessMotion } from '@/foundation/theme/motion';
import { pxToPercent, tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { initSetSpecies } from '@/store/pet-profile/requests';
import { resetPhotoURL } from '@/store/pet-profile/slice';
import { setScreenForAddNewPetClose, setScreenForAddNewPetDone } from '@/store/scheduling/slice';
import { LoadFailure } from './LoadFailure';
import { Placeholder } from './placeholders';
import { SectionTitle } from './SectionTitle';
import type { Progress } from './useHomeData';

interface PetsRowProps {
  progress: Progress;
  onRetry: () => void;
}

/** The client's pets side by side; the archived ones follow on demand. */
export function PetsRow({ progress, onRetry }: PetsRowProps) {
  const dispatch = useAppDispatch();
  const openPet = useOpenPet();
  const pets = useAppSelector((state) => state.HOME_REDUCER.PetList);
  const allPets = useAppSelector((state) => state.HOME_REDUCER.AllPetList);
  const archived = allPets.filter(({ HidePet }) => HidePet);
  const [isArchiveOpen, setIsArchiveOpen] = useState(false);
  const row = useRef<ScrollView>(null);
  const offset = useRef(0);

  const addPet = () => {
    fireAnalyticEvent('Add_Pet_Click');
    fireAnalyticEvent('Create_Your_Pets_Profile');
    dispatch(initSetSpecies());
    dispatch(resetPhotoURL());
    dispatch(setScreenForAddNewPetDone('Home'));
    dispatch(setScreenForAddNewPetClose('Home'));
    goTo('AddPet');
  };

  const toggleArchive = () => {
    fireAnalyticEvent('Archived_Pet_Click');
    setIsArchiveOpen(!isArchiveOpen);
    setTimeout(
      () => row.current?.scrollTo({ x: offset.current + 150, animated: !wantsLessMotion() }),
      PETS_ARE_DRAWN,
    );
  };

  return (
    <View style={styles.section}>
      <SectionTitle
        icon={ImageAssets.ic_paw}
        iconTestID={tID('home/ic_paw-img')}
        testID={tID('home/yourpets-txt')}
      >
        {HomeTexts.PETS.replace(':', '')}
      </SectionTitle>
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.x;
        }}
        style={styles.row}
        contentContainerStyle={styles.tiles}
      >
        {allPets.length > 0 ? (
          <LRVPetListView
            data={pets}
            isPetListFromHome
            testID={tID('home/petlistview')}
            onClick={(id) => {
              fireAnalyticEvent('Pet_Profile_Click');
              openPet(id);
            }}
          />
        ) : (
          <NoPets {...{ progress, onRetry }} />
        )}
        <Tile
          icon={IconAssets.ic_add}
          title={HomeTexts.ADD_A_NEW_PET.replace('new ', '')}
          hint="Tap here to add a pet"
          testID="home/addapet-btn"
          onPress={addPet}
        />
        {archived.length > 0 && (
          <Tile
            icon={IconAssets.ic_petArchiveIcon}
            title={HomeTexts.ARCHIEVED}
            label="archived card"
            hint={isArchiveOpen ? 'Tap to hide archived pets' : 'Tap to show archived pets'}
            isExpanded={isArchiveOpen}
            testID="home/archived-btn"
            onPress={toggleArchive}
          />
        )}
        {isArchiveOpen && (
          <LRVPetListView
            data={archived}
            isPetListFromHome
            grayscale
            testID={tID('home/petlistview/archived')}
            onClick={(id) => openPet(id)}
          />
        )}
      </ScrollView>
    </View>
  );
}

function NoPets({ progress, onRetry }: PetsRowProps) {
  if (progress === 'failed') return <LoadFailure what="pets" onRetry={onRetry} />;
  if (progress === 'loading') {
    return (
      <>
        <Placeholder width={TILE} height={TILE} />
        <Placeholder width={TILE} height={TILE} />
      </>
    );
  }
  return (
    <View style={[styles.tile, styles.noPets]}>
      <ImageView
        source={ImageAssets.addPetImg}
        accessible={false}
        resizeMode="contain"
        style={styles.picture}
      />
      <TextView size={14} align="center" color={Theme.colors.text.secondary}>
        {HomeTexts.NO_PET_MESAAGE}
      </TextView>
    </View>
  );
}

interface TileProps {
  icon: ImageSourcePropType;
  title: string;
  label?: string;
  hint: string;
  isExpanded?: boolean;
  testID: string;
  onPress: () => void;
}

const Tile = ({ icon, title, label = title, hint, isExpanded, testID, onPress }: TileProps) => (
  <TouchableView
    accessibilityRole="button"
    accessibilityLabel={label}
    accessibilityHint={hint}
    aria-expanded={isExpanded}
    activeOpacity={0.6}
    testID={tID(testID)}
    style={styles.tile}
    onPress={onPress}
  >
    <CardIcon source={icon} size={40} accessible={false} />
    <TextView
      size={15}
      align="center"
      font={Theme.fonts.PoppinsSemiBold}
      color={Theme.colors.text.newBlue}
    >
      {title}
    </TextView>
  </TouchableView>
);

const PETS_ARE_DRAWN = 100;

/** As large as the pets beside it. */
const TILE = pxToPercent(130);

const styles = StyleSheet.create({
  section: { gap: 12 },
  // To the edges of the screen.
  row: { marginHorizontal: -20 },
  tiles: { gap: 12, paddingHorizontal: 20, paddingVertical: 4 },
  tile: {
    width: TILE,
    minHeight: TILE,
    padding: 8,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderWidth: 3,
    borderRadius: 16,
    borderColor: Theme.colors.common.shadowBlue,
  },
  noPets: { borderWidth: 0, backgroundColor: Theme.colors.background.veryLightBlue },
  picture: { width: '100%', height: TILE / 2 },
});
