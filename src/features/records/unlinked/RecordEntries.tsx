/*
 * Draws single entries of a pet's care records: a vaccine or treatment with its dates, and a lab
 * test with its result, range and date. Both are built from Fact, a line with a label and a value,
 * and from Text and Name, which set the common look and put the page's prefix before each test id.
 * The wording of dates and vaccine names comes from boarderLists.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextView } from '@/foundation/primitives';
import { HomeTexts } from '@/foundation/tables/texts/HomeTexts';
import { recordConstants } from '@/foundation/tables/texts/recordConstants';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { BoarderItem, BoarderRecord } from '@/store/records/types';
import { dateText, dueText, givenText, vaccineName } from '../boarding/boarderLists';

/** Begins the ids of the page. */
export const ID = 'mypets/shareablerecordsscreen';

const { DUE_DATE, LAST_DATE_GIVEN, NOT_APPLICABLE, RESULT, DATE } = recordConstants;

/**
 * The kind decides both the set of test ids and where the name comes from: vaccineName for a
 * vaccine, the description for a treatment.
 */
interface CareEntryProps {
  kind: keyof typeof ids;
  item: BoarderItem & { Medication?: string };
}

/** A vaccine or a parasite treatment: when it was given and is due, or that the pet must not have it. */
export function CareEntry({ kind, item }: CareEntryProps) {
  const id = ids[kind];
  const name = kind === 'vaccine' ? vaccineName(item) : item.Description;

  // Only a true value counts. When the field is missing, the entry goes on to show its dates.
  if (item.IsDoNotGive === true) {
    return (
      <View style={[styles.entry, styles.line]}>
        <View style={styles.name}>
          <Name testID={id.name}>{name}</Name>
          <Text font={PoppinsSemiBold} color={text.redBold} testID={id.remark}>
            {HomeTexts.DO_NOT_GIVE}
          </Text>
        </View>
        <Text testID={id.none}>{NOT_APPLICABLE}</Text>
      </View>
    );
  }
  return (
    <View style={styles.entry}>
      <Name testID={id.name}>{name}</Name>
      {item.Medication && <Text testID={id.remark}>{item.Medication}</Text>}
      <Fact label={LAST_DATE_GIVEN} value={givenText(item)} testIDs={id.given} />
      <Fact label={DUE_DATE} value={dueText(item)} testIDs={id.due} />
    </View>
  );
}

/**
 * The ends of the test ids, as Text adds the prefix. In given and due the label's id comes first
 * and the value's second, the order in which Fact reads them.
 */
const ids = {
  vaccine: {
    name: 'vaccines/vaccines-description',
    remark: 'vaccines/vaccines-medication',
    none: 'vaccines/vaccines/txt-na',
    given: ['vaccines/lastDateGiven-txt', 'vaccines/lastDate-txt'],
    due: ['vaccines/dueDate-txt', 'vaccines/dueDate-date'],
  },
  treatment: {
    name: 'parasiteControl/parasite-Description',
    remark: 'parasiteControl/parasite-Medication',
    none: 'parasiteControl/parasite-na',
    given: [
      'parasiteControl/parasite-lastdateGive-txt',
      'parasiteControl/parasite-lastdateGive-data',
    ],
    due: ['parasiteControl/parasite-dueDate-txt', 'parasiteControl/parasite-dueDate-data'],
  },
};

/**
 * TestList may be missing, so that case is taken out before the type of one element is read.
 */
type Test = NonNullable<BoarderRecord['TestList']>[number];

/**
 * An evaluation of “Unknown” leaves the value blank, while the label of the line stays.
 */
export const TestEntry = ({ LabTest, Evaluation, LabRange, Date }: Test) => (
  <View style={styles.entry}>
    <Name testID="parasitetests-LabTest">{LabTest}</Name>
    <Fact
      label={RESULT}
      value={Evaluation === 'Unknown' ? '' : Evaluation}
      testIDs={['parasitetests/result-txt', 'parasitetests/result-Evaluation']}
    />
    <Fact
      label="Range"
      value={LabRange}
      testIDs={['parasitetests/range-txt', 'parasitetests/range/labRange']}
    />
    <Fact
      label={DATE}
      value={dateText(Date)}
      testIDs={['parasitetests/date-txt', 'parasitetests/date-data']}
    />
  </View>
);

interface FactProps {
  label: string;
  value: ReactNode;
  /** The test ids of the label and the value. */
  testIDs: string[];
}

const Fact = ({ label, value, testIDs }: FactProps) => (
  <View style={styles.line}>
    <Text color={text.darkGray} testID={testIDs[0]}>
      {label}
    </Text>
    <Text align="right" testID={testIDs[1]}>
      {value}
    </Text>
  </View>
);

/**
 * Props come after the defaults, so a caller can change size or color. The test id is set last and
 * gets its prefix here: “parasitetests/date-txt” becomes
 * “mypets/shareablerecordsscreen/parasitetests/date-txt” before it goes through tID.
 */
const Text = ({ testID, ...props }: ComponentProps<typeof TextView>) => (
  <TextView
    size={14}
    flex-s={1}
    color={text.secondary}
    {...props}
    testID={tID(`${ID}/${testID}`)}
  />
);

/**
 * Built on Text, so its ids get the prefix, too.
 */
const Name = (props: ComponentProps<typeof TextView>) => (
  <Text size={15} font={Theme.fonts.PoppinsBold} {...props} />
);

/**
 * These constants can stand below the components, which read them only when drawn, after the
 * module has run to its end. Code that runs at the top of the module must not use them earlier.
 */
const { text } = Theme.colors;
const { PoppinsSemiBold } = Theme.fonts;

const styles = StyleSheet.create({
  entry: {
    gap: 2,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderColor: Theme.colors.common.horizontalGray,
  },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  name: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 6 },
});
