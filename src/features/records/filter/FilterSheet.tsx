/*
 * Lets the user choose options for one record category and applies or clears them. The choices are
 * a draft in local state, started from the filters in the store; toggle changes the draft and only
 * apply sends it there. Apply and clear close the sheet through the action's onSuccess, while
 * closing it by hand drops the draft. One facet at most is open, drawn with a search or with plain
 * check boxes according to its field type.
 */
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ButtonRow } from '@/components/core/ButtonRow';
import { LRVButton } from '@/components/core/LRVButton';
import { Title } from '@/components/core/Title';
import { useKeyboardOpen } from '@/components/inputs/useKeyboardOpen';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { recordFilterTitle, type RecordCategoryId } from '@/foundation/tables/recordCategories';
import { recordConstants } from '@/foundation/tables/texts/recordConstants';
import { tID } from '@/foundation/theme/scaling';
import { useAppDispatch, useAppSelector } from '@/store';
import { keepChoices } from '@/store/records/filters/filterRecords';
import { initFilterAction } from '@/store/records/requests';
import { clearTempFiltersData, setTempFiltersData } from '@/store/records/slice';
import type { FilterOption, RecordFilterFacet } from '@/store/records/types';
import { Accordian } from './Accordian';
import { CheckBoxFilterItem } from './CheckBoxFilterItem';
import { SearchFilterItem } from './SearchFilterItem';

interface FilterSheetProps {
  /** The category whose list is filtered. */
  id: RecordCategoryId | undefined;
  onClose: () => void;
}

/** The choices that narrow a record list. It is open as long as it is drawn. */
export function FilterSheet({ id, onClose }: FilterSheetProps) {
  const dispatch = useAppDispatch();
  const applied = useAppSelector((state) => state.MY_PET_REDUCER.FILTERS);
  // The draft is kept with the stored filters it was based on. Once the store holds another object
  // the two no longer match, and the draft is carried over to the new options on each render until
  // the next toggle saves it with the new base.
  const [edited, setEdited] = useState({ applied, filters: applied });
  // An index into facets: the first is open to begin with, and undefined means that all are
  // closed.
  const [openFacet, setOpenFacet] = useState<number | undefined>(0);
  const { height } = useWindowDimensions();
  // Lower windows give the facets a larger share: 600 gives 390 (0.65), 800 gives 440 (0.55) and
  // 1000 gives 500 (0.5). Exactly 700 and 900 both take 0.55.
  const isLow = height < 700;
  const isTyping = useKeyboardOpen();

  // The records may have been loaded anew since, with other options: what was chosen stays.
  const filters =
    edited.applied === applied ? edited.filters : keepChoices(applied, id, edited.filters);
  // Without a category, or without facets for it, the list is empty: nothing can be chosen, and
  // applying stays disabled.
  const facets = (id && filters[id]) ?? [];
  const hasChoice = facets.some(({ selected }) => selected.length > 0);

  // Runs on opening and again whenever the stored filters are replaced, so temporary filters from
  // before do not linger.
  useEffect(() => {
    dispatch(clearTempFiltersData());
  }, [dispatch, applied]);

  // Adds the option or takes it out, judged by whether removing its id shortens the list. With a
  // and b chosen, b leaves [a], which is shorter, so [a] is kept; c leaves both, so the result is
  // [a, b, c].
  const toggle = (facet: RecordFilterFacet, option: FilterOption) => {
    const others = facet.selected.filter((each) => each.id !== option.id);
    const isChosen = others.length < facet.selected.length;
    const changed = { ...facet, selected: isChosen ? others : [...others, option] };
    // Finds the facet by identity, so it must come from the facets of the same render. The copies
    // leave the objects in the store untouched.
    const next = facets.map((each) => (each === facet ? changed : each));
    // The id is certain here, as there are no facets to press without one. Saving applied along
    // with it makes this draft the valid one for the next render.
    setEdited({ applied, filters: { ...filters, [id!]: next } });
  };

  const apply = () => {
    if (!id) return;
    // The temporary filters are stored before the action starts, and the sheet stays open until
    // that succeeds.
    dispatch(setTempFiltersData(filters));
    dispatch(initFilterAction({ action: 'apply', id, FILTERS: filters, onSuccess: onClose }));
  };

  // Leaves the draft alone, since it goes with the sheet. It works without a choice and without a
  // category, for which 0 is sent.
  const clear = () =>
    dispatch(initFilterAction({ action: 'clear', id: id ?? 0, onSuccess: onClose }));

  const close = () => {
    Keyboard.dismiss();
    onClose();
  };

  const title = recordFilterTitle(id);
  return (
    <LRVBottomSheet
      visible
      backDrop={close}
      hasOwnScroll
      isShowHomeIndicator
      openDropSheetCallout={title}
      closeBtnTestID="record/clear-filter"
    >
      <Title size={20}>{title}</Title>
      <View
        style={[styles.facets, { height: height * (isLow ? 0.65 : height > 900 ? 0.5 : 0.55) }]}
      >
        {facets.map((facet, index) => {
          const isOpen = index === openFacet;
          // Picks between two components defined outside the render, so the type stays the same
          // from one render to the next and a typed search is kept.
          const Options = facet.fieldType === 'search' ? SearchFilterItem : CheckBoxFilterItem;
          // While somebody types, only the options that are searched have room above the keyboard.
          if (isTyping && !isOpen) return null;
          return (
            <Accordian
              key={facet.key}
              heading={facet.accordianTitle}
              isOpen={isOpen}
              onSelect={() => setOpenFacet(isOpen ? undefined : index)}
            >
              <Options facet={facet} onSelect={(option) => toggle(facet, option)} />
            </Accordian>
          );
        })}
      </View>
      {!isTyping && (
        <ButtonRow>
          <LRVButton
            type={hasChoice ? 'borderOnlyShadowOrange' : 'borderOnlyShadowGray'}
            title="Clear filters"
            height={40}
            accessibilityLabel="Clear filters."
            testID={tID('MySchedules/screen/makeanappointment-btn')}
            onPress={clear}
          />
          <ContinueButton
            title={recordConstants.APPLY_FILTERS}
            enabled={hasChoice}
            accessibilityLabel={`Apply filters. ${hasChoice ? 'Enabled' : 'Disabled'}.`}
            accessibilityHint={
              hasChoice ? 'Tap here to Apply filters' : 'Select filters to enable.'
            }
            testID={tID('MySchedules/screen/makeanappointment-btn')}
            onPress={apply}
          />
        </ButtonRow>
      )}
    </LRVBottomSheet>
  );
}

const styles = StyleSheet.create({
  facets: { flexShrink: 1, marginVertical: 12 },
});
