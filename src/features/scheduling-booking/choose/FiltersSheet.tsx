/*
 * Draws a bottom sheet with one or two groups of choices and the buttons to apply or clear them.
 * The sheet holds no choice itself: a press on a row sends a complete new choice through onChoose,
 * and the row is marked once that choice comes back as a prop. Applying passes no value, so the
 * parent must already hold the latest choice by then. What the sheet shows is the pending half of
 * Filters; the list follows the applied half.
 */
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { LRVButton } from '@/components/core/LRVButton';
import { Title } from '@/components/core/Title';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView, TouchableView } from '@/foundation/primitives';
import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useAppSelector } from '@/store';
import { ChoiceRow } from './ChoiceRow';
import type { Filters } from './filters';

/**
 * Taken from Filters because the choice type itself isn't exported; pending and applied share this
 * shape.
 */
type Choice = Filters['pending'];

interface FiltersSheetProps {
  /**
   * Decides which rows are marked and what the section titles say aloud.
   */
  choice: Choice;
  /**
   * Gets both fields, not just the changed one, so the parent can store the value as it is.
   */
  onChoose: (choice: Choice) => void;
  /**
   * Called without the choice: the parent applies what onChoose last gave it.
   */
  onApply: () => void;
  /**
   * Nothing is reset in here; the rows go back to their defaults only when the parent passes a new
   * choice.
   */
  onClear: () => void;
  /** Tells what the types of appointments are. */
  onInfo: () => void;
  /**
   * Handed to the bottom sheet alone. The apply and clear buttons don't call it, so closing after
   * them is up to onApply and onClear.
   */
  onClose: () => void;
}

/** Chooses which hospitals and which kind of times are listed. */
export function FiltersSheet({
  choice,
  onChoose,
  onApply,
  onClear,
  onInfo,
  onClose,
}: FiltersSheetProps) {
  // Decides two things: whether the types of appointments can be offered, and whether applying is
  // reported to analytics.
  const isClient = useAppSelector((state) => state.PERSIST_REDUCER.IS_AUTHORIZED);
  // With no pet selected this is undefined, which hides the types just as a pet without an earlier
  // visit does.
  const lastVisit = useAppSelector((state) => state.SCHEDULE_REDUCER.PetItem?.LastVisit);
  const { availability, type } = choice;

  // Reports the choice before handing over. A client with availability 'No' and type 'In-room'
  // sends 'client_appt_hosptoggle_show_available' and then 'client_appt_toggletype_inroom'.
  const apply = () => {
    if (isClient) {
      fireAnalyticEvent(
        availability === 'Yes'
          ? 'client_appt_hosptoggle_show_all'
          : 'client_appt_hosptoggle_show_available',
      );
      fireAnalyticEvent(typeTags[type]);
    }
    // Stands outside the condition, so applying works for guests too.
    onApply();
  };

  return (
    <LRVBottomSheet
      visible
      isShowHomeIndicator
      closeBtnAccessibilityLabel="Close button"
      closeBtnAccessibilityHint="Closes filter panel."
      openDropSheetCallout={CommonTexts.FILTER_APPOINTMENTS}
      backDrop={onClose}
    >
      <View style={styles.sheet}>
        <Title>{CommonTexts.FILTER_APPOINTMENTS}</Title>

        {/* Only pets that have been here before have the choice. */}
        {isClient && !!lastVisit && (
          <View style={styles.section}>
            <View style={styles.heading}>
              <SectionTitle
                icon={IconAssets.ic_calendar_small}
                title={CommonTexts.APPOINTMENT_TYPES}
                label={`Appointment types. Currently selected: ${typeLabels[type]}`}
              />
              <TouchableView
                accessibilityRole="button"
                accessibilityLabel="info"
                accessibilityHint="Tap here to open info about appointment types"
                testID={tID('infoIcon')}
                style={styles.info}
                onPress={onInfo}
              >
                <Icon source={IconAssets.ic_info_dark} size={22} testID={tID('/status/icn')} />
              </TouchableView>
            </View>
            {types.map((each) => (
              <ChoiceRow
                key={each}
                text={each}
                isSelected={each === type}
                onPress={() => onChoose({ ...choice, type: each })}
              />
            ))}
          </View>
        )}

        <View style={styles.section}>
          <SectionTitle
            icon={IconAssets.ic_hospital_solid}
            title={CommonTexts.SHOW_LOCATION_WITH_NO}
            label={`${CommonTexts.SHOW_LOCATION_WITH_NO}. Currently selected: ${availability}. Other option: ${availability === 'Yes' ? 'No' : 'Yes'}.`}
          />
          {availabilities.map((each) => (
            <ChoiceRow
              key={each}
              text={each}
              isSelected={each === availability}
              onPress={() => {
                // Sent at the press, before anything is applied, so a choice that is later dropped
                // has been reported as well.
                fireAnalyticEvent(
                  each === 'Yes'
                    ? 'Guest_Appt_Hosptoggle_Show_All'
                    : 'Guest_Appt_Hosptoggle_Show_Available',
                );
                // The spread keeps the type: pressing 'No' on { availability: 'Yes', type:
                // 'Drop-off' } gives { availability: 'No', type: 'Drop-off' }.
                onChoose({ ...choice, availability: each });
              }}
            />
          ))}
        </View>

        <LRVButton
          type="borderedFilledOrange"
          title={CommonTexts.APPLY_FILTERS}
          height={48}
          accessibilityLabel="Filters applied.  Appointment slots updated based on selected filters."
          testID="login/button"
          onPress={apply}
        />
        <LRVButton
          type="borderOnlyShadowOrange"
          title={CommonTexts.CLEAR_FILTERS}
          height={41}
          accessibilityLabel="Clear filters. All filter selections reset to default values."
          accessibilityHint="Appointment type set to All. Show locations with no availability set to Yes."
          testID="Profile/ChangePassword/cancel-btn"
          onPress={onClear}
        />
      </View>
    </LRVBottomSheet>
  );
}

/**
 * Each text is the row's key, its visible words and the stored value at once, so it has to equal a
 * type in FilterChoice. The order here is the order of the rows.
 */
const types = [CommonTexts.ALL, CommonTexts.IN_ROOM, CommonTexts.DROP_OFF] as const;
/**
 * These double as stored values too: the code compares them with 'Yes' to pick the event and the
 * spoken alternative.
 */
const availabilities = [CommonTexts.APPLY_FILTER_YES, CommonTexts.APPLY_FILTER_NO] as const;

/**
 * Spoken after "Currently selected:", so each entry names its own type and then the other two. A
 * type added to FilterChoice needs an entry here and in typeTags.
 */
const typeLabels = {
  All: 'All. Other options: in-room. Drop-off',
  'In-room': 'in-room. Other options: All. Drop-off',
  'Drop-off': 'drop-off. Other options: All. in-room',
};

/**
 * Keyed by the stored type, so the lookup in apply needs no branches.
 */
const typeTags = {
  All: 'client_appt_toggletype_show_all',
  'In-room': 'client_appt_toggletype_inroom',
  'Drop-off': 'client_appt_toggletype_dropoff',
} as const;

interface SectionTitleProps {
  icon: ImageSourcePropType;
  title: string;
  /**
   * Spoken in place of the title, which lets it carry the current selection that the visible title
   * leaves out.
   */
  label: string;
}

const SectionTitle = ({ icon, title, label }: SectionTitleProps) => (
  <View style={styles.title}>
    <Icon source={icon} size={22} testID={tID('appointments/indicate_image_icon')} />
    <TextView
      size={15}
      font={Theme.fonts.PoppinsSemiBold}
      color={Theme.colors.text.secondary}
      accessibilityLabel={label}
      flex-s={1}
    >
      {title}
    </TextView>
  </View>
);

/**
 * The title may shrink, so a long one gives way and the info button beside it keeps its 44 points.
 */
const styles = StyleSheet.create({
  sheet: { gap: 12 },
  section: { gap: 8 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  info: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
