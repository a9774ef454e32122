/*
 * Looks like a text field but is a button: it shows the chosen breed or a placeholder, and a tap
 * calls onTapped. It holds no state and does not search, so each screen decides whether the tap
 * opens another route or a list in place.
 */
import { StyleSheet } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { TextView, TouchableView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { BreedDetails } from '@/store/pet-profile/types';

interface ShowBreedInputProps {
  /**
   * Of these details only breedId and breedName are read. The id decides between name and
   * placeholder and also picks the colour, so the two cannot disagree; a name without an id is not
   * shown.
   */
  breedDetails: BreedDetails;
  /** Shown while no breed is chosen. */
  placeholder?: string;
  onTapped: () => void;
}

/**
 * Taken out of the theme once, for the text colours and for the border in the styles below.
 */
const { text } = Theme.colors;
const STEP = 'AddPet/Steps/TellUsAboutYourPet/WhatBreed';

/** The pet's breed, and the way to the others. */
export const ShowBreedInput = ({
  breedDetails: { breedId, breedName },
  placeholder = 'Search',
  onTapped,
}: ShowBreedInputProps) => (
  <TouchableView
    accessibilityRole="button"
    accessibilityLabel="Select Bread"
    accessibilityHint="Tap here to select a bread"
    testID={tID(`${STEP}/breedName-btn`)}
    style={styles.field}
    onPress={onTapped}
  >
    <TextView
      size={15}
      numberOfLines={1}
      color={breedId ? text.secondary : text.placeholderTextGray}
      testID={tID(`${STEP}/breedNameCancel-txt`)}
      style={styles.name}
    >
      {breedId ? breedName : placeholder}
    </TextView>
    <Icon
      source={IconAssets.search}
      size={20}
      accessibilityLabel="Search Icon"
      accessibilityHint="Image of serach icon"
      testID={tID(`${STEP}/breedNameCancel-img`)}
    />
  </TouchableView>
);

/**
 * The name takes the free width and keeps the search icon at the right end; a long name is cut to
 * one line, so the field does not grow.
 */
const styles = StyleSheet.create({
  field: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: text.inputBoxBorderGray,
  },
  name: { flex: 1 },
});
