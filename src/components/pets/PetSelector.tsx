import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { CardIcon } from '@/components/hospitals/CardIcon';
import { TextView, TouchableView } from '@/foundation/primitives';
import { HomeTexts } from '@/foundation/tables/texts/HomeTexts';
import { wantsLessMotion } from '@/foundation/theme/motion';
import { pxToPercent, tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useAppSelector } from '@/store';
import { LRVBottomSheetTop } from './LRVBottomSheetTop';
import { LRVPetListView } from './LRVPetListView';

interface PetSelectorProps {
  onChoose: (patientGuid: string) => void;
  onClose: () => void;
}

const TITLE = 'Select a pet';

/** The client's pets side by side; the archived ones follow on demand. */
export function PetSelector({ onChoose, onClose }: PetSelectorProps) {
  const pets = useAppSelector((state) => state.HOME_REDUCER.PetList);
  const allPets = useAppSelector((state) => state.HOME_REDUCER.AllPetList);
  const archived = allPets.filter(({ HidePet }) => HidePet);
  const [isArchiveOpen, setIsArchiveOpen] = useState(false);
  const row = useRef<ScrollView>(null);
  const archive = useRef(0);

  // They stand at the end of the row, mostly out of sight.
  const showArchived = () =>
    row.current?.scrollTo({ x: archive.current - PADDING, animated: !wantsLessMotion() });

  return (
    <LRVBottomSheetTop
      title={TITLE}
      closeBtnAccessibilityHint="Tap to close the pet selector sheet"
      backDrop={onClose}
    >
      <TextView
        accessibilityRole="header"
        size={18}
        font={Theme.fonts.PoppinsBold}
        color={Theme.colors.text.secondary}
        testID={tID('home/yourpets-txt')}
        style={styles.title}
      >
        {TITLE}
      </TextView>
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        onContentSizeChange={() => isArchiveOpen && showArchived()}
        contentContainerStyle={styles.tiles}
      >
        {allPets.length > 0 ? (
          <LRVPetListView
            data={pets}
            isPetListFromHome
            onClick={onChoose}
            testID={tID('home/petlistview')}
          />
        ) : (
          <>
            <View accessible aria-busy accessibilityLabel="Loading" style={styles.loading} />
            <View style={styles.loading} />
          </>
        )}
        {archived.length > 0 && (
          <TouchableView
            accessibilityRole="button"
            accessibilityLabel="Archived Card"
            accessibilityHint="Tap to open archived pets"
            aria-expanded={isArchiveOpen}
            activeOpacity={0.6}
            onPress={() => setIsArchiveOpen(!isArchiveOpen)}
            onLayout={({ nativeEvent }) => {
              archive.current = nativeEvent.layout.x;
            }}
            testID={tID('home/archived-btn')}
            style={styles.archive}
          >
            <CardIcon source={IconAssets.ic_archiveIcon} size={40} accessible={false} />
            <TextView
              size={15}
              font={Theme.fonts.PoppinsSemiBold}
              color={Theme.colors.text.newBlue}
            >
              {HomeTexts.ARCHIEVED}
            </TextView>
          </TouchableView>
        )}
        {isArchiveOpen && (
          <LRVPetListView
            data={archived}
            isPetListFromHome
            grayscale
            onClick={onChoose}
            testID={tID('home/petlistview/archived')}
          />
        )}
      </ScrollView>
    </LRVBottomSheetTop>
  );
}

const PADDING = 20;

/** As large as the pets beside it. */
const tile = { width: pxToPercent(130), minHeight: pxToPercent(130), borderRadius: 16 };

const styles = StyleSheet.create({
  title: { marginBottom: 8, marginHorizontal: PADDING },
  tiles: { gap: 12, paddingHorizontal: PADDING, paddingVertical: 4 },
  loading: { ...tile, backgroundColor: Theme.colors.common.animatedLoader },
  archive: {
    ...tile,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderWidth: 3,
    borderColor: Theme.colors.common.shadowBlue,
  },
});
