/*
 * Draws one tappable card for each item and hands the tapped item back through onOpen. The result
 * is a bare array without a wrapper, so the cards become direct children of the parent, whose gap
 * spaces them. What a card shows and what a screen reader says are built apart: the card picks its
 * texts inline, while spoken() makes the label and hint from the same item. A change to the
 * wording of dates or status has to be made in both places.
 */
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { spokenValue } from '@/components/inputs/spokenValue';
import { CareDates } from '@/components/records/CareDates';
import { CareStatus } from '@/components/records/CareStatus';
import { TextView, TouchableView } from '@/foundation/primitives';
import { StatusText } from '@/foundation/tables/preventiveCare';
import { recordConstants } from '@/foundation/tables/texts/recordConstants';
import { cardFrame } from '@/foundation/theme/cardFrame';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { DueItem } from '@/store/records/types';
import type { CareKind } from './careKinds';

/** A vaccine or a parasite control. */
export interface CareItem extends DueItem {
  /**
   * Required here, though optional in CareKind: the cards choose between vaccine and medication
   * wording by it.
   */
  type: NonNullable<CareKind['items']>;
}

interface DueItemsProps {
  items: CareItem[];
  /** Shows when the pet got the vaccine or medication. */
  onOpen: (item: CareItem) => void;
}

/** What the pet should have, with its dates: a card for each vaccine or parasite control. */
export const DueItems = ({ items, onOpen }: DueItemsProps) =>
  items.map((item, index) => {
    // Name is also the React key and the end of the test id, so it should differ between the items
    // of one list.
    const { type, Name, Category, Status, StatusColor, ReceivedDate, DueDate, IsDoNotGive } = item;
    // A do-not-give mark wins over the colour. Otherwise the text is looked up by StatusColor, and
    // a missing or unlisted colour gives undefined.
    const status = IsDoNotGive ? DO_NOT_GIVE : StatusText[StatusColor ?? ''];
    return (
      <TouchableView
        key={Name}
        accessibilityRole="button"
        {...spoken(item)}
        {...(type === 'Vaccines' && spokenValue(status ?? '', `vaccine-${index}`))}
        activeOpacity={0.6}
        testID={tID(`${type === 'Vaccines' ? 'vaccinations' : 'medications'}/${Name}`)}
        style={styles.card}
        onPress={() => onOpen(item)}
      >
        <View style={styles.texts}>
          <TextView size={15} font={Theme.fonts.PoppinsBold} color={text.secondary}>
            {type === 'Vaccines' ? Name : Category}
          </TextView>
          {type === 'Parasites' && (
            <TextView size={14} color={text.darkGray}>
              {Name}
            </TextView>
          )}
          <View id={`vaccine-${index}`}>
            <CareStatus status={IsDoNotGive ? DO_NOT_GIVE : Status} text={status} />
          </View>
          {!IsDoNotGive && <CareDates given={ReceivedDate || 'Never'} due={DueDate || 'N/A'} />}
        </View>
        <Icon source={IconAssets.ForwordIconNew} size={20} accessible={false} />
      </TouchableView>
    );
  });

function spoken({ type, Name, Status, ReceivedDate, DueDate, IsDoNotGive }: CareItem) {
  // Never-given vaccines arrive with this status and no dates. They return early, with the
  // placeholder dates in the hint instead of the label.
  if (Status === 'Missing') {
    return {
      accessibilityLabel: `Vaccines: ${Name}. recommended`,
      accessibilityHint: 'last given on: N A. next due: N A',
    };
  }
  // The || also catches an empty string. With neither date this reads "last given on: N A . next
  // due: N A".
  const dates = `last given on: ${ReceivedDate || 'N A'} . next due: ${DueDate || 'N A'}`;
  // Used in the medication label only. A vaccine's label leaves the status out, as its card passes
  // that to spokenValue.
  const status = Status === 'Next due' ? StatusText.green : Status;
  return type === 'Vaccines'
    ? {
        accessibilityLabel: IsDoNotGive ? `Vaccines: ${Name}` : `Vaccines: ${Name}. ${dates} `,
        accessibilityHint: `Tap to view vaccination details for ${Name}`,
      }
    : {
        accessibilityLabel: `Medications: ${Name}. ${IsDoNotGive ? DO_NOT_GIVE : `${dates}. Status: ${status}`}`,
        accessibilityHint: `Tap to view medication details for ${Name}`,
      };
}

const { DO_NOT_GIVE } = recordConstants;

const { text } = Theme.colors;

const styles = StyleSheet.create({
  card: {
    ...cardFrame,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
  },
  texts: { flex: 1, minWidth: 0, gap: 6 },
});
