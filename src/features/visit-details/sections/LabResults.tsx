/*
 * Shows the lab results of a visit as a collapsed section whose title carries their number.
 * Pressing the title unfolds one row for each result, and pressing a row puts the test's name into
 * the sheet state, which draws the history of that test. Closing the sheet clears the name and
 * leaves the list unfolded. A visit without results gets the plain empty section instead.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { CopyText } from '@/components/core/CopyText';
import { Icon } from '@/components/core/Icon';
import { Section } from '@/components/core/Section';
import { sectionTitleLook } from '@/components/core/SectionTitle';
import { useCopyText } from '@/components/core/useCopyText';
import { useSheet } from '@/components/overlays/useSheet';
import { LabEvaluation } from '@/components/records/LabEvaluation';
import { LabHistorySheet } from '@/components/records/LabHistorySheet';
import { TextView, TouchableView } from '@/foundation/primitives';
import { cardFrame } from '@/foundation/theme/cardFrame';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { LabResult } from '@/store/records/types';
import type { SectionProps } from './sections';
import { VisitSection } from './VisitSection';

/** What the laboratory found. A tap on a test tells how it turned out before. */
export function LabResults({ pet, visit, words }: SectionProps) {
  const labs = visit.LabList ?? [];
  // Three results give "Lab results (3)". The same text is shown, spoken and copied by a long
  // press.
  const title = `Lab results (${labs.length})`;
  const [isOpen, setIsOpen] = useState(false);
  // The name of the pressed test is both the sheet's content and the sign that it is open.
  const { sheet: test, openSheet, closeSheet } = useSheet<string>();
  const copy = useCopyText();

  // Has to stay below the hooks: React needs the same hooks in the same order at every render, and
  // the list may be empty at one and filled at the next.
  if (labs.length === 0) {
    return (
      <VisitSection
        isEmpty
        title="Lab results"
        spokenNone="Lab result None available"
        testID={`${words.testID}/lab-details`}
      />
    );
  }
  // There is at least one result from here on, so `labs[0]` exists. The sheet takes the hospital's
  // state from that first result, whichever test was pressed.
  return (
    <Section testID={`${words.testID}/${labs.length}`}>
      <TouchableView
        accessibilityRole="button"
        accessibilityLabel={title}
        accessibilityHint={`Tap to ${isOpen ? 'Collapse' : 'Expand'}`}
        aria-expanded={isOpen}
        activeOpacity={0.6}
        style={styles.toggle}
        onPress={() => setIsOpen(!isOpen)}
        onLongPress={() => copy(title)}
      >
        <TextView {...sectionTitleLook} flex-s={1}>
          {title}
        </TextView>
        <Icon
          source={isOpen ? IconAssets.arrowOrangeUp_new : IconAssets.arrowBlueeDown}
          size={30}
          accessible={false}
          testID={`${words.testID}/image/${labs.length}`}
        />
      </TouchableView>
      {isOpen &&
        labs.map((lab, index) => (
          <LabRow key={index} lab={lab} words={words} onPress={() => openSheet(lab.LabTest)} />
        ))}
      {test && (
        <LabHistorySheet test={test} state={labs[0].HospitalState} pet={pet} onClose={closeSheet} />
      )}
    </Section>
  );
}

interface LabRowProps extends Pick<SectionProps, 'words'> {
  lab: LabResult;
  onPress: () => void;
}

/**
 * The row can be pressed as a whole, but the parts inside it that copy on a long press handle
 * touches themselves. They are therefore given the same `onPress`; without it, a tap on the
 * evaluation would not open the history. That inner `Pressable` is also kept out of the
 * accessibility and tab order, so the row remains the one stop.
 */
function LabRow({ lab, words, onPress }: LabRowProps) {
  // `LabResult` is the measured value here, while the type of the same name describes the whole
  // record; TypeScript keeps values and types apart.
  const { LabTest, Evaluation, LabResult, LabRange } = lab;
  const copy = useCopyText();
  // Neither position nor test name goes into this id, so all rows of a page share it.
  const testID = tID(`${words.testID}/labrecord`);

  // Missing parts are spoken as empty text rather than as "undefined". A test 'ALT' with no
  // evaluation, result '40' and range '10-100' reads "ALT. . 40. Range. 10-100".
  return (
    <TouchableView
      accessibilityRole="button"
      accessibilityLabel={`${LabTest}. ${Evaluation ?? ''}. ${LabResult ?? ''}. Range. ${LabRange ?? ''}`}
      accessibilityHint={words.labHint}
      activeOpacity={0.6}
      testID={testID}
      style={styles.lab}
      onPress={onPress}
    >
      <View style={styles.texts}>
        <CopyText
          {...strong}
          numberOfLines={1}
          testID={tID('shop/view_cart/link')}
          onPress={onPress}
        >
          {LabTest}
        </CopyText>
        <View style={styles.result}>
          <Pressable
            accessible={false}
            tabIndex={-1}
            style={styles.evaluation}
            testID={`${testID}/Evaluation`}
            onPress={onPress}
            onLongPress={() => copy(Evaluation)}
          >
            <LabEvaluation evaluation={Evaluation} iconTestID="labrecord/icon/Evaluation" />
          </Pressable>
          <CopyText {...strong} size={14} testID={`${testID}/LabResult1`} onPress={onPress}>
            {LabResult}
          </CopyText>
        </View>
        <View style={styles.range}>
          <CopyText size={14} copied="Range" onPress={onPress}>
            {'Range '}
          </CopyText>
          <CopyText size={14} color={Theme.colors.text.secondary} onPress={onPress}>
            {LabRange}
          </CopyText>
        </View>
      </View>
      <Icon
        source={IconAssets.ForwardIcon}
        size={20}
        accessible={false}
        testID={tID('appointment/view-details/link_icon')}
      />
    </TouchableView>
  );
}

/**
 * For the test's name and its result; the result sets its own size after the spread and so comes
 * out at 14 instead of 15.
 */
const strong = {
  size: 15,
  font: Theme.fonts.PoppinsBold,
  color: Theme.colors.text.secondary,
} as const;

/**
 * The toggle is at least 44 high to be easy to press, and its negative margins take 8 back above
 * and below, so at that height it fills only 28 in the layout. In `lab` the shared frame is spread
 * first, so the keys after it win. `minWidth: 0` lets the texts shrink beside the arrow icon.
 */
const styles = StyleSheet.create({
  toggle: {
    minHeight: 44,
    marginVertical: -8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  lab: {
    ...cardFrame,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 14,
  },
  texts: { flex: 1, minWidth: 0, gap: 6 },
  // A long result has lines of its own.
  result: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
  evaluation: { flexShrink: 1 },
  range: { flexDirection: 'row' },
});
