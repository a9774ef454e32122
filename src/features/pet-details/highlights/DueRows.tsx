/*
 * Lists items in three groups, one row each, inside a frame whose colour shows as lines between
 * the rows. The first two groups come from items, split by IsDoNotGive, and the last from
 * neverGiven. Only the do-not-give group goes through byName; the other two keep the order they
 * came in. The caller decides through nameOf and productOf which fields are shown, so the same
 * rows can serve different kinds of care.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CareDates } from '@/components/records/CareDates';
import { CareStatus } from '@/components/records/CareStatus';
import { TextView } from '@/foundation/primitives';
import { byName } from '@/foundation/rules/lists';
import { StatusText } from '@/foundation/tables/preventiveCare';
import { MY_PET_TEXTS as texts } from '@/foundation/tables/texts/MY_PET_TEXTS';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { DueItem } from '@/store/records/types';

interface DueRowsProps {
  /**
   * IsDoNotGive is compared strictly with true and with false, so an item that lacks the field
   * lands in neither group and isn't shown.
   */
  items: readonly DueItem[] | null | undefined;
  /** What an item is called. */
  nameOf: (item: DueItem) => string | undefined;
  /** The product, which stands below the item's name. */
  productOf?: (item: DueItem) => string;
  /**
   * Only Name is read from these. The default replaces undefined but not null, so leave the prop
   * out when there are none.
   */
  neverGiven?: readonly Partial<DueItem>[];
  /** Begins the test ids. */
  id: string;
}

/** What the pet must not get, then what it gets with its dates, and at last what it never got. */
export const DueRows = ({ items, nameOf, productOf, neverGiven = [], id }: DueRowsProps) => (
  <View style={styles.rows}>
    {byName(
      items?.filter(({ IsDoNotGive }) => IsDoNotGive === true),
      nameOf,
    ).map((item, index) => (
      <Row key={`never ${index}`}>
        <View style={styles.line}>
          <TextView size={15} flex-s={1} color={text.secondary}>
            <TextView {...strong} testID={tID(`${id}/dontgiven-vaccination-name-txt`)}>
              {nameOf(item)}
            </TextView>
            <TextView size={15} color={text.secondary} testID={tID(`${id}/dontgiven-name-txt`)}>
              {texts.DO_NOT_GIVE}
            </TextView>
          </TextView>
          <TextView size={15} color={text.secondary} testID={tID(`${id}/dontgiven-na-txt`)}>
            {texts.NOT_AVAILABLE}
          </TextView>
        </View>
      </Row>
    ))}
    {items
      ?.filter(({ IsDoNotGive }) => IsDoNotGive === false)
      .map((item, index) => (
        <Row key={`due ${index}`}>
          <TextView {...strong} testID={tID(`${id}/prevention-category-txt`)}>
            {nameOf(item)}
          </TextView>
          {productOf && (
            <TextView size={14} color={text.darkGray} testID={tID(`${id}/prevention-name-txt`)}>
              {productOf(item)}
            </TextView>
          )}
          {StatusText[item.StatusColor ?? ''] && (
            <CareStatus
              status={StatusText[item.StatusColor ?? '']}
              iconTestID={tID('1-indicator-image')}
            />
          )}
          <CareDates
            given={item.ReceivedDate ?? ''}
            due={item.DueDate ?? ''}
            id={`${id}/prevention`}
          />
        </Row>
      ))}
    {neverGiven.map(({ Name }, index) => (
      <Row key={`new ${index}`}>
        <TextView {...strong}>{Name}</TextView>
        <CareDates given={texts.NEVER} due={texts.NOT_AVAILABLE} />
      </Row>
    ))}
  </View>
);

/**
 * Each row paints its own background over the frame's line colour. Content placed in the frame
 * without a Row would stand on that line colour instead.
 */
const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

/**
 * DueRows reads this and the constants below only when it is drawn, by which time the module has
 * finished loading, so they can stand after it.
 */
const { text } = Theme.colors;
/**
 * Spread into the names in all three groups, so they look alike. The as const keeps the exact
 * values as types and makes the fields read-only.
 */
const strong = { size: 15, font: Theme.fonts.PoppinsBold, color: text.secondary } as const;

const styles = StyleSheet.create({
  // The background shows through this gap, as a line between the rows.
  rows: { gap: 1, backgroundColor: Theme.colors.common.horizontalGray },
  row: { gap: 6, paddingVertical: 12, backgroundColor: Theme.colors.background.secondary },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
});
