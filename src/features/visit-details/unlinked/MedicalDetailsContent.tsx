/*
 * Lists the medications, vaccines and lab results of a visit, each under a heading with an icon.
 * Missing and empty lists are treated alike and give a line saying that there are none. Texts go
 * through Line, which sets the common look and scales the test ID, while lab values are first
 * checked for the zeros that stand for a missing measurement. The component keeps no state and
 * reads nothing but its props.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { TextView } from '@/foundation/primitives';
import { HomeTexts } from '@/foundation/tables/texts/HomeTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { LabResult, VisitSummary } from '@/store/records/types';

/**
 * Taken from VisitSummary, so the caller can spread a whole visit and a renamed list shows up as a
 * type error here.
 */
type MedicalDetailsContentProps = Pick<
  VisitSummary,
  'MedicationInvoiceList' | 'VaccineList' | 'LabList'
>;

/**
 * Prefix of the test IDs of the lines. Some are joined to it with a slash and others with a
 * hyphen, so tests have to copy the exact form.
 */
const ID = 'visit-summary-viewModel';

/** What the pet got at the visit, and what the laboratory found. */
export const MedicalDetailsContent = ({
  MedicationInvoiceList,
  VaccineList,
  LabList,
}: MedicalDetailsContentProps) => (
  <View>
    <MedicalDetailsItem title="Medications" icon={IconAssets.ic_Pill}>
      {MedicationInvoiceList?.map(({ Description }, index) => (
        <Line key={index} testID={`${ID}/petvisit/medicinename${index}-txt`}>
          {Description}
        </Line>
      ))}
      {!MedicationInvoiceList?.length && (
        <Line testID={`${ID}/petvisit/nomedicine-txt`}>{HomeTexts.NO_MEDICATION}</Line>
      )}
    </MedicalDetailsItem>
    <MedicalDetailsItem title="Vaccines" icon={IconAssets.ic_Syringe}>
      {VaccineList?.map(({ Description }, index) => (
        <Line key={index} testID={`${ID}-petvisit/vaccinename${index}-txt`}>
          {Description}
        </Line>
      ))}
      {!VaccineList?.length && (
        <Line testID="visit-summary-viewodel-petvisit/novaccine-txt">{HomeTexts.NO_VACCINE}</Line>
      )}
    </MedicalDetailsItem>
    <MedicalDetailsItem title="Lab results" icon={IconAssets.ic_Labs}>
      {LabList?.length ? (
        <View testID={tID(`${ID}-petvisit/labtestwrapper`)}>
          {LabList.map((lab, index) => (
            <View key={index}>
              <Lab lab={lab} index={index} />
              {index < LabList.length - 1 && (
                <View testID={`${ID}-petvisit/labtest/emptyspace/${index}`} style={styles.gap} />
              )}
            </View>
          ))}
        </View>
      ) : (
        <Line testID={`${ID}-petvisit/novaccine-txt`}>{HomeTexts.NO_LABS}</Line>
      )}
    </MedicalDetailsItem>
  </View>
);

/**
 * One section: a heading with its icon, and the lines below it.
 */
interface MedicalDetailsItemProps {
  /**
   * Becomes part of the test IDs and of the spoken icon label too, so a new wording changes those
   * as well.
   */
  title: string;
  icon: ImageSourcePropType;
  /**
   * May contain undefined or false, which React skips; the sections rely on this when a list is
   * missing or its notice isn't needed.
   */
  children: ReactNode;
}

/**
 * Places the icon beside a column that takes the remaining width and holds the heading and the
 * lines.
 */
const MedicalDetailsItem = ({ title, icon, children }: MedicalDetailsItemProps) => (
  <View style={styles.item}>
    <Icon
      size={25}
      source={icon}
      accessibilityLabel={`${title} Icon`}
      accessibilityHint={`Image of ${title} icon`}
      testID={tID(`visitSummary/medicaldetailsitem/${title}img`)}
    />
    <View style={styles.content}>
      <TextView
        size={15}
        font={Theme.fonts.PoppinsMedium}
        color={Theme.colors.text.secondary}
        accessibilityRole="header"
        testID={tID(`visitSummary/medicaldetailsitem/${title}txt`)}
      >
        {title}
      </TextView>
      {children}
    </View>
  </View>
);

/** A test with its result and what would be normal. The services write 0.000 for "not measured". */
const Lab = ({ lab, index }: { lab: LabResult; index: number }) => (
  <>
    <LabLine
      isStrong
      label={lab.LabTest}
      labelTestID={`labtests-txt/${index}`}
      value={lab.Evaluation}
      valueTestID={`labtestsevaluation-txt/${index}`}
    />
    <LabLine
      label={HomeTexts.LAB_RESULTS}
      labelTestID={`labtestsname-txt/${index}`}
      value={measured(lab.LabResult, /(^|\D)0\.000\b/)}
      valueTestID={`labtestsresult-txt/${index}`}
    />
    <LabLine
      label={HomeTexts.LAB_RANGE}
      labelTestID={`labtestsrangename-txt/${index}`}
      value={measured(lab.LabRange, /(^|\D)0\.000 - 0\.000\b/)}
      valueTestID={`labtestsrangevalue-txt/${index}`}
    />
  </>
);

/**
 * Replaces a text that matches the pattern for nothing measured and returns any other unchanged.
 * The part before the zero demands the start or a non-digit: 0.000 becomes the notice, but in
 * 10.000 mmol/L the zero follows a 1, so the value stays. A range needs zeros on both sides, so
 * 0.000 - 5.500 stays too. Null is tested as an empty text, matches neither pattern and comes back
 * as null, leaving the cell empty.
 */
const measured = (text: string | null | undefined, nothing: RegExp) =>
  nothing.test(text ?? '') ? HomeTexts.NOT_AVAILABLE : text;

/**
 * A label on the left and its value on the right.
 */
interface LabLineProps {
  label: string;
  /**
   * Given without the prefix, which LabLine adds; the index at its end keeps the IDs of several
   * tests apart.
   */
  labelTestID: string;
  /**
   * Null or undefined leaves the right side empty, while the label still shows.
   */
  value: string | null | undefined;
  valueTestID: string;
  /**
   * Applies to both sides; set for the line that names the test and its evaluation.
   */
  isStrong?: boolean;
}

/**
 * Being accessible as a whole, the row is read out as one element, so a screen reader doesn't part
 * a value from its label.
 */
const LabLine = ({ label, labelTestID, value, valueTestID, isStrong }: LabLineProps) => (
  <View accessible style={styles.line}>
    <Line isStrong={isStrong} testID={`${ID}-petvisit/${labelTestID}`}>
      {label}
    </Line>
    <Line isStrong={isStrong} align="right" testID={`${ID}-petvisit/${valueTestID}`}>
      {value}
    </Line>
  </View>
);

/**
 * Takes what TextView takes, but makes the test ID compulsory.
 */
interface LineProps extends ComponentProps<typeof TextView> {
  isStrong?: boolean;
  testID: string;
}

/**
 * The remaining props are spread after the defaults, so a caller can override size or color. The
 * test ID comes last and is passed through tID here, so callers hand over the raw text.
 */
const Line = ({ isStrong, testID, ...text }: LineProps) => (
  <TextView
    size={13}
    flex-s={1}
    font={isStrong ? Theme.fonts.PoppinsSemiBold : Theme.fonts.PoppinsRegular}
    color={Theme.colors.text.secondary}
    {...text}
    testID={tID(testID)}
  />
);

/**
 * Each section draws its line on top, which also separates the first one from whatever stands
 * above it. The gap style goes between lab tests and not after the last.
 */
const styles = StyleSheet.create({
  item: {
    flexDirection: 'row',
    gap: 12,
    padding: 14,
    borderTopWidth: 1,
    borderColor: Theme.colors.common.horizontalGray,
  },
  content: { flex: 1, minWidth: 0, gap: 4 },
  gap: { height: 15 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
});
