/*
 * Turns a boarding record into up to three titled cards. Vaccines are sorted by date given,
 * treatments and tests by name, and the rows then go through CareList, which drops a section
 * without rows. Vaccines and treatments share the Care row; tests have their own, because they
 * show a result and one date. The helpers of boarderLists supply the wording of names and dates.
 * Rows are keyed by index, as they hold no state and names may be missing or repeated.
 */
import { Children, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionTitle } from '@/components/core/SectionTitle';
import { CareDates } from '@/components/records/CareDates';
import { LabEvaluation } from '@/components/records/LabEvaluation';
import { TextView } from '@/foundation/primitives';
import { byName } from '@/foundation/rules/lists';
import { recordConstants } from '@/foundation/tables/texts/recordConstants';
import { cardFrame } from '@/foundation/theme/cardFrame';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { BoarderItem, BoarderRecord } from '@/store/records/types';
import { byDateGiven, dateText, dueText, givenText, vaccineName } from './boarderLists';

/**
 * Start of the test IDs. The rows of a list share the same ID, so a test that looks one up may
 * find several.
 */
const ID = 'mypets/records/boarder-groomer';
const { DO_NOT_GIVE, PARASITE_CONTROL, PARASITE_TESTS } = recordConstants;

/** The vaccines, the parasite control and the tests of a pet, each list where there is one. */
export const HealthRecord = ({ VaccineList, TreatmentList, TestList }: BoarderRecord) => (
  <>
    <CareList title="Vaccination history">
      {byDateGiven(VaccineList).map((vaccine, index) => (
        <Care key={index} name={vaccineName(vaccine)} item={vaccine} testID={`${ID}/vaccines`} />
      ))}
    </CareList>
    <CareList title={PARASITE_CONTROL}>
      {byName(TreatmentList, (item) => item.Description).map((treatment, index) => (
        <Care
          key={index}
          name={treatment.Description ?? ''}
          medication={treatment.Medication}
          item={treatment}
          testID={`${ID}/parasiteControl`}
        />
      ))}
    </CareList>
    <CareList title={PARASITE_TESTS}>
      {byName(TestList, (test) => test.LabTest).map(({ LabTest, Evaluation, Date }, index) => (
        <View key={index} style={styles.row}>
          <Name testID={tID(`${ID}/parasitetests-LabTest`)}>{LabTest}</Name>
          <View style={styles.facts}>
            <View accessible accessibilityLabel={`Result: ${Evaluation ?? ''}`} style={styles.fact}>
              <TextView {...label}>Result:</TextView>
              <LabEvaluation evaluation={Evaluation} />
            </View>
            <View accessible accessibilityLabel={`Date: ${dateText(Date)}`} style={styles.fact}>
              <TextView {...label}>Date:</TextView>
              <TextView size={15} font={PoppinsSemiBold} color={text.secondary}>
                {dateText(Date)}
              </TextView>
            </View>
          </View>
        </View>
      ))}
    </CareList>
  </>
);

function CareList({ title, children }: { title: string; children: ReactNode }) {
  // An empty array from map counts as zero children, so neither the title nor an empty card is
  // drawn. Callers can pass a mapped list without checking it first.
  if (Children.count(children) === 0) return null;
  return (
    <View style={styles.section}>
      <SectionTitle>{title}</SectionTitle>
      <View style={styles.card}>{children}</View>
    </View>
  );
}

/**
 * What Care needs for one row. If IsDoNotGive is exactly true, the row shows the name and the
 * warning and leaves out medication and dates: a treatment 'Ticks: Do not give' with the
 * medication 'Collar' shows no 'Collar'. A missing or null flag gives the normal row.
 */
interface CareProps {
  name: string;
  /**
   * Left out for vaccines; an empty text draws no line either.
   */
  medication?: string;
  item: BoarderItem;
  testID: string;
}

/** When the pet got something and needs it again, or that it must not have it. */
const Care = ({ name, medication, item, testID }: CareProps) =>
  item.IsDoNotGive === true ? (
    <View accessible accessibilityLabel={`${name} ${DO_NOT_GIVE}`} style={styles.row}>
      <Name testID={tID(`${testID}/description`)}>{name}</Name>
      <TextView size={14} font={PoppinsSemiBold} color={text.redBold}>
        {DO_NOT_GIVE}
      </TextView>
    </View>
  ) : (
    <View style={styles.row}>
      <Name testID={tID(`${testID}/description`)}>{name}</Name>
      {medication && (
        <TextView size={14} color={text.darkGray}>
          {medication}
        </TextView>
      )}
      <CareDates given={givenText(item)} due={dueText(item)} />
    </View>
  );

/**
 * The props are spread last, so a caller can override the size, font or colour.
 */
const Name = (props: ComponentProps<typeof TextView>) => (
  <TextView size={15} font={PoppinsBold} color={text.secondary} {...props} />
);

/**
 * The components above read these names only while rendering, when the module has finished
 * loading, so their place below is fine. The label constant reads text during loading and has to
 * stay after this line.
 */
const { background, common, text } = Theme.colors;
const { PoppinsBold, PoppinsSemiBold } = Theme.fonts;
const label = { size: 13, color: text.darkGray } as const;

/**
 * The rows need a background of their own: the card's colour is meant for the gaps and would
 * otherwise fill the rows too. The two facts of a test share the width equally, and minWidth 0
 * lets them shrink below the width of their content.
 */
const styles = StyleSheet.create({
  section: { gap: 10 },
  card: {
    ...cardFrame,
    overflow: 'hidden',
    // The background shows through this gap, as a line between the rows.
    gap: 1,
    backgroundColor: common.shadowGrayBorder,
  },
  row: { gap: 6, padding: 12, backgroundColor: background.secondary },
  facts: { flexDirection: 'row', gap: 12 },
  fact: { flex: 1, minWidth: 0, alignItems: 'flex-start' },
});
