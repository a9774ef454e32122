/*
 * Draws a bottom sheet with two faces: a form with the visit, a note, the languages and a submit
 * button, and a confirmation once the request has arrived. Whether it is open, which visit it is
 * for and how far the request is come in as props from useReportRequest. Only the chosen language
 * is kept here, above both faces, so it outlasts the change from one to the other. Submitting
 * passes the language and the visit up, and the answer comes back as isSuccessfulResponse and
 * receivedLanguage.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { LRVButton } from '@/components/core/LRVButton';
import { Title } from '@/components/core/Title';
import { useAnnouncement } from '@/components/core/useAnnouncement';
import { OptionBox } from '@/components/inputs/OptionBox';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { DateBadge } from '@/components/timeline/DateBadge';
import { TextView } from '@/foundation/primitives';
import { formatDate, readDate } from '@/foundation/rules/dates';
import { MedicalSummaryTexts as texts } from '@/foundation/tables/texts/MedicalSummaryTexts';
import { cardFrame } from '@/foundation/theme/cardFrame';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import type { ReportLanguage, VisitDetail } from '@/store/records/types';
import { RecordLines } from '../rows/RecordLines';

/**
 * These are the fields of requestSheet in useReportRequest, which the page spreads onto the sheet,
 * so a field renamed here must be renamed there as well.
 */
interface MedicalSummaryModelProps {
  showModal: boolean;
  /** The visit that the report is for. */
  selectedItemValue: VisitDetail | undefined;
  /** The request is on its way. */
  showLoading: boolean;
  /** The request has arrived. */
  isSuccessfulResponse: boolean;
  /** The language that the report comes in. */
  receivedLanguage: ReportLanguage | undefined;
  /**
   * Takes the visit along with the language, because the answer may come when the sheet already
   * shows another visit. useReportRequest keeps this visit with the answer and compares the two.
   */
  submitRequest: (language: ReportLanguage, visit: VisitDetail) => void;
  /**
   * Serves both the backdrop and the OK button. In useReportRequest it also loads the records
   * anew, so a further way to close the sheet should call it, too, or the list could stay behind.
   */
  onClose: () => void;
}

/** Asks for the medical summary report of a visit, in the language that the client reads. */
export function MedicalSummaryModel({
  showModal,
  selectedItemValue: visit,
  showLoading,
  isSuccessfulResponse,
  receivedLanguage,
  submitRequest,
  onClose,
}: MedicalSummaryModelProps) {
  // Who reads Spanish wants the next report in Spanish, too.
  const [language, setLanguage] = useState<ReportLanguage>(1);
  /** The other language, if an earlier request without an answer had ordered the report in that one. */
  const other = texts.LANGUAGE_ARRAY.find(
    ({ value }) => value === receivedLanguage && value !== language,
  );
  // Hands over false until the request has arrived, and from then on the text that is also the
  // title of the confirmation.
  useAnnouncement(isSuccessfulResponse && texts.REQUEST_RECEIVED);

  // Success is looked at first, so the form gives way as soon as the answer is in. Without success
  // and without a visit, as before the first request, the sheet has no content. The line about the
  // earlier order depends on both languages: with 1 chosen and 2 received, it names the option of
  // value 2; with 1 and 1, other is undefined and the line is left out.
  return (
    <LRVBottomSheet
      visible={showModal}
      backDrop={onClose}
      isShowHomeIndicator
      openDropSheetCallout={texts.REQUEST_MEDICAL_SUMMARY}
    >
      {isSuccessfulResponse ? (
        <View style={styles.content}>
          <Title>{texts.REQUEST_RECEIVED}</Title>
          <TextView size={15} color={Theme.colors.text.secondary}>
            {texts.REPORT_STATUS}
          </TextView>
          {other && (
            <TextView size={15} color={Theme.colors.text.secondary}>
              {`${texts.ORDERED_BEFORE} ${other.label}.`}
            </TextView>
          )}
          <LRVButton
            type="borderedFilledOrange"
            title={texts.OK}
            height={48}
            accessibilityHint="Tap to close the sheet"
            testID={tID('MyPets/MedicalSummary/submit-final-btn')}
            onPress={onClose}
          />
        </View>
      ) : (
        visit && (
          <View style={styles.content}>
            <Title>{texts.REQUEST_MEDICAL_SUMMARY}</Title>
            <VisitCard visit={visit} />
            <Note />
            <LanguageChoice language={language} onChoose={setLanguage} />
            <View testID={showLoading ? tID('MyPets/MedicalSummary/loader') : undefined}>
              <LRVButton
                type="borderedFilledOrange"
                title={texts.SUBMIT_REQUEST}
                height={50}
                isWaiting={showLoading}
                accessibilityHint="Tap to submit the request"
                testID={tID('MyPets/MedicalSummary/submit-btn')}
                onPress={() => submitRequest(language, visit)}
              />
            </View>
          </View>
        )
      )}
    </LRVBottomSheet>
  );
}

/**
 * Makes the whole card one element for screen readers, with a single label in place of the
 * separate texts inside.
 */
const VisitCard = ({ visit }: { visit: VisitDetail }) => {
  // Hospital and reason can be missing. The label puts an empty text in their place, for a
  // template would otherwise read out the word “undefined”.
  const { TransactionTime, HospitalName, ClientFriendlyAppointmentReason: reason } = visit;
  const date = readDate(TransactionTime);
  // A text as the pattern makes replace take out the first comma only: “May 4, 2027” would become
  // “May 4 2027”. This changes the spoken label; the badge gets the date itself.
  const spokenDate = formatDate(date, 'shortDay').replace(',', '');
  const textID = tID('medicalSummaryModal/text-ClientFriendlyAppointmentReason-time');
  return (
    <View
      accessible
      accessibilityLabel={`Report Detail cards ${spokenDate} ${HospitalName ?? ''}.${reason ?? ''}`}
      style={styles.visit}
    >
      <DateBadge date={date} />
      <View style={styles.texts}>
        <RecordLines
          numberOfLines={2}
          first={HospitalName}
          second={reason}
          firstTestID={textID}
          secondTestID={textID}
        />
      </View>
    </View>
  );
};

/**
 * Read out as one element, title and text joined by a colon. The icon is kept from being an
 * element of its own, as it adds nothing to the label.
 */
const Note = () => (
  <View accessible accessibilityLabel={`${texts.NOTE_TITLE}: ${texts.NOTE}`} style={styles.note}>
    <Icon
      source={IconAssets.notesIcon}
      size={24}
      accessible={false}
      testID={tID('login/guest-mpin-img')}
    />
    <View style={styles.texts}>
      <TextView
        size={15}
        font={Theme.fonts.PoppinsBold}
        color={Theme.colors.text.secondary}
        testID={tID('home/header/patDetails/linkHeader-ICON')}
      >
        {texts.NOTE_TITLE}
      </TextView>
      <TextView size={14} color={Theme.colors.text.secondary}>
        {texts.NOTE}
      </TextView>
    </View>
  </View>
);

/**
 * The choice is held by the sheet; this part gets the current value and reports a tap through
 * onChoose.
 */
interface LanguageChoiceProps {
  language: ReportLanguage;
  onChoose: (language: ReportLanguage) => void;
}

/**
 * Draws one box for each entry of LANGUAGE_ARRAY and marks the one whose value equals the current
 * language. The values also serve as keys, so they must differ from each other.
 */
const LanguageChoice = ({ language, onChoose }: LanguageChoiceProps) => (
  <View style={styles.languages}>
    <TextView
      size={15}
      font={Theme.fonts.PoppinsBold}
      color={Theme.colors.text.secondary}
      accessibilityHint="Select your preferred language text"
    >
      {texts.LANGUAGE}
    </TextView>
    <View style={styles.options}>
      {texts.LANGUAGE_ARRAY.map(({ label, value }) => (
        <View key={value} style={styles.option}>
          <OptionBox
            isSingle
            isSelected={value === language}
            accessibilityLabel={`${texts.LANGUAGE}.${label}`}
            accessibilityHint="Tap to select"
            onPress={() => onChoose(value)}
            testID={tID('medicalSummaryModal/dropdown')}
            iconTestID="checked_icon"
          >
            <TextView
              size={14}
              font={Theme.fonts.PoppinsMedium}
              color={value === language ? Theme.colors.text.newBlue : Theme.colors.text.secondary}
              style={styles.label}
            >
              {label}
            </TextView>
          </OptionBox>
        </View>
      ))}
    </View>
  </View>
);

/**
 * With flex 1 on each option the languages share the row in equal widths, however long their
 * labels are.
 */
const styles = StyleSheet.create({
  content: { gap: 16 },
  visit: {
    ...cardFrame,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 8,
  },
  texts: { flex: 1, gap: 2 },
  note: {
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    borderRadius: 16,
    backgroundColor: Theme.colors.background.veryLightBlue,
  },
  languages: { gap: 4 },
  options: { flexDirection: 'row', gap: 10 },
  option: { flex: 1 },
  label: { flex: 1 },
});
