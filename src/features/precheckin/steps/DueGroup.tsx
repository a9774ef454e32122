/*
 * Draws a card that folds, with a checkbox row for each due item of one kind and, when there are
 * several, a last row for all of them. The choice lives with the parent: `chosen` holds the items
 * of all groups, and each press hands a new list to `onChange`. Only the folding is kept here.
 * Items are compared by identity, so `chosen` must hold the very objects that are in `items`;
 * copies would show as not chosen.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { TextView, TouchableView } from '@/foundation/primitives';
import { selectAndDeSelectItem } from '@/foundation/rules/lists';
import { PrecheckinTexts } from '@/foundation/tables/texts/PrecheckinTexts';
import { careLooks } from '@/foundation/theme/careLooks';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { DueItem } from '@/store/appointments/checkinTypes';
import type { PreventiveGroup } from './dueCare';
import { PreventiveView } from './PreventiveView';

interface DueGroupProps extends PreventiveGroup {
  /** The group's place on the page, from 0. */
  index: number;
  /** The chosen items of all groups. */
  chosen: DueItem[];
  /**
   * Gets the complete new list, with the other groups' items still in it, not just what changed.
   * The parent can put it in place of the old one.
   */
  onChange: (chosen: DueItem[]) => void;
}

/** What is due of one kind, to be chosen one by one or all at once. */
export function DueGroup({ category, items, index, chosen, onChange }: DueGroupProps) {
  // Cards start unfolded. Folding removes the rows from the screen but not the choice, which is
  // the parent's.
  const [isOpen, setIsOpen] = useState(true);
  // Builds the ids of the controls that exist once per card: for the first card, 'expand' becomes
  // "questionnaire0/expand" before `tID`.
  const id = (control: string) => tID(`questionnaire${index}/${control}`);

  // Worked out anew in each render, so ticking the last single item also ticks the row for all. It
  // would be true for an empty group, but that row appears only from two items on.
  const isAllChosen = items.every((item) => chosen.includes(item));
  const chooseAll = () => {
    // This group's items are taken out first, so that none is in the list twice after they are
    // added. With items a and b and x from another group, [x, a] becomes [x, a, b]; pressing again
    // leaves [x].
    const others = chosen.filter((item) => !items.includes(item));
    onChange(isAllChosen ? others : [...others, ...items]);
  };

  // Only the exact category 'Vaccinations' gets the vaccine icon; all others get the parasite one.
  // In a row, `name` comes after the spread and so wins over a name in the item. It uses `||`, so
  // an empty vaccination name also gives way to the parasite control's.
  return (
    <View style={styles.card}>
      <TouchableView
        accessibilityRole="button"
        accessibilityLabel={category}
        accessibilityHint={isOpen ? 'Tap to fold' : 'Tap to unfold'}
        aria-expanded={isOpen}
        testID={id('expand')}
        style={styles.row}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Icon
          source={category === 'Vaccinations' ? IconAssets.vaccinations : IconAssets.parasite}
          size={28}
          accessible={false}
          testID={id('checkbox_img_expand')}
        />
        <TextView
          size={15}
          font={Theme.fonts.PoppinsSemiBold}
          color={Theme.colors.text.newBlue}
          testID={id('answer_view_answer')}
          style={styles.content}
        >
          {category}
        </TextView>
        <Icon
          source={isOpen ? IconAssets.arrowOrangeUp : IconAssets.arrowOrangeDown}
          size={28}
          accessible={false}
          testID={id('checkbox_img')}
        />
      </TouchableView>

      {isOpen &&
        items.map((item, place) => (
          <ChooseRow
            key={place}
            isChosen={chosen.includes(item)}
            hasWord
            testID={tID(`checkItemStatus${index}`)}
            iconTestID={tID(`questionnaire${place}/checkbox_img_checkItemStatus`)}
            onPress={() => onChange(selectAndDeSelectItem(item, chosen))}
          >
            <PreventiveView
              {...item}
              name={item.vaccinationName || item.parasiteControlName}
              otherDot={careLooks.soon.mark}
              testIDs={{
                name: tID(`questionnaire${place}/answer_view_answer`),
                dosage: tID(`questionnaire${place}/answer_view_dosage`),
                due: tID(`questionnaire${place}/answer_view_answer`),
              }}
            />
          </ChooseRow>
        ))}
      {isOpen && items.length > 1 && (
        <ChooseRow
          isChosen={isAllChosen}
          testID={id('checkCategory')}
          iconTestID={id('checkbox_img_checkCategory')}
          onPress={chooseAll}
        >
          <TextView size={15} color={Theme.colors.text.secondary}>
            {PrecheckinTexts.QUESTION_ITEM_SELECTION_TEXT}
          </TextView>
        </ChooseRow>
      )}
    </View>
  );
}

interface ChooseRowProps {
  /**
   * The row keeps no tick of its own; it shows what it is told and changes only when the parent
   * draws it again.
   */
  isChosen: boolean;
  /** Also writes beside the box whether it is chosen. */
  hasWord?: boolean;
  children: ReactNode;
  testID: string;
  iconTestID: string;
  onPress: () => void;
}

/**
 * What isn't picked out by name goes on to the touchable, here `testID` and `onPress`. A prop
 * added later must be picked out too, or it lands there and, as the spread comes last, may replace
 * a value set above it.
 */
const ChooseRow = ({ isChosen, hasWord, children, iconTestID, ...row }: ChooseRowProps) => (
  <TouchableView
    accessibilityRole="checkbox"
    accessibilityHint={isChosen ? 'Tap to take it back' : 'Tap to choose'}
    accessibilityState={{ checked: isChosen }}
    aria-checked={isChosen}
    style={[styles.row, styles.divided]}
    {...row}
  >
    <View style={styles.content}>{children}</View>
    {hasWord && (
      <TextView size={13} color={isChosen ? Theme.colors.text.newBlue : Theme.colors.text.darkGray}>
        {isChosen ? 'Selected' : 'Select'}
      </TextView>
    )}
    <Icon
      source={isChosen ? IconAssets.checked : IconAssets.unchecked}
      size={32}
      accessible={false}
      testID={iconTestID}
    />
  </TouchableView>
);

const { background, common } = Theme.colors;

/**
 * `divided` draws its line on top, so each checkbox row is parted from what is above it and the
 * heading needs none. `content` takes the free width and may shrink, which lets long names wrap
 * instead of pushing the box out of the row.
 */
const styles = StyleSheet.create({
  card: {
    borderRadius: 15,
    backgroundColor: background.secondary,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.2)',
  },
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 10,
    paddingHorizontal: 14,
  },
  divided: { borderTopWidth: 1, borderColor: common.horizontalGray },
  content: { flex: 1, minWidth: 0 },
});
