import { Fragment, useId } from 'react';
import { StyleSheet, type ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { useAnnouncedChange } from '@/components/core/useAnnouncement';
import { ContainerView, ImageView, TextView, TouchableView } from '@/foundation/primitives';
import { pxToPercent } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { FieldError } from './field/FieldError';
import { spokenValue } from './spokenValue';

interface ScheduleRow {
  /** What the row is about: "breed". */
  itemType: string;
  itemIcon: ImageSourcePropType;
  /** What has been answered so far. */
  displayTitleValue?: string;
  /** Why the row has to be answered first; it stands below the row. */
  error?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  testID?: string;
  iconTestID?: string;
}

interface LRVScheduleListProps<Row extends ScheduleRow> {
  list: readonly Row[];
  /** The `itemType` of the row that is being answered. */
  profileItem?: string;
  onItemPress: (row: Row) => void;
}

/** What an owner tells about a pet, a row for each answer. */
export const LRVScheduleList = <Row extends ScheduleRow>({
  list,
  profileItem,
  onItemPress,
}: LRVScheduleListProps<Row>) =>
  list.map((row) => (
    <Fragment key={row.itemType}>
      <ListItem {...row} isOpen={row.itemType === profileItem} onPress={() => onItemPress(row)} />
      {row.error && <FieldError>{row.error}</FieldError>}
    </Fragment>
  ));

interface ListItemProps extends ScheduleRow {
  isOpen: boolean;
  onPress: () => void;
}

export function ListItem({
  itemType,
  itemIcon,
  displayTitleValue = '',
  error,
  accessibilityLabel,
  accessibilityHint,
  testID = '',
  iconTestID = `${testID}/item-img`,
  isOpen,
  onPress,
}: ListItemProps) {
  const valueId = useId();
  const title = capitalizeFirstLetter(itemType);
  useAnnouncedChange(displayTitleValue && `${title}: ${displayTitleValue}`);

  return (
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      {...spokenValue(displayTitleValue, valueId)}
      activeOpacity={0.6}
      onPress={onPress}
      testID={testID}
      style={[styles.halo, isOpen && styles.openHalo, error && styles.wrongHalo]}
    >
      <ContainerView style={[styles.row, isOpen && styles.openRow, error && styles.wrongRow]}>
        <ImageView
          source={itemIcon}
          accessible={false}
          resizeMode="contain"
          w={24}
          h={24}
          testID={iconTestID}
        />
        <TextView
          font={Theme.fonts.PoppinsSemiBold}
          size={15}
          color={Theme.colors.text.secondary}
          testID={`${testID}/title`}
        >
          {title}
        </TextView>
        <TextView
          size={15}
          align="right"
          color={Theme.colors.text.secondary}
          id={valueId}
          testID={`${testID}/displayTitleValue`}
          style={styles.value}
        >
          {displayTitleValue}
        </TextView>
        {displayTitleValue.trim() !== '' && (
          <ImageView
            source={IconAssets.ForwardIcon}
            accessible={false}
            resizeMode="contain"
            w={16}
            h={16}
            testID={`${testID}/leftArrow`}
          />
        )}
      </ContainerView>
    </TouchableView>
  );
}

export const capitalizeFirstLetter = (text = '') =>
  text === 'Spayed/Neutered' ? text : text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

const { background, common, text } = Theme.colors;

const styles = StyleSheet.create({
  halo: {
    marginTop: pxToPercent(4),
    padding: pxToPercent(3),
    // The row itself keeps to the page's edge.
    marginHorizontal: -pxToPercent(3),
    borderRadius: pxToPercent(19),
  },
  openHalo: { backgroundColor: common.shadowBlue },
  wrongHalo: { backgroundColor: common.lightRed },
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: pxToPercent(8),
    padding: pxToPercent(8),
    borderWidth: 1,
    borderColor: common.gray,
    borderRadius: pxToPercent(16),
    backgroundColor: background.secondary,
  },
  openRow: { borderColor: common.borderBlue },
  wrongRow: { borderColor: text.red },
  value: { flex: 1 },
});
