/*
 * Loads the answers of one visit into the store and renders them from there: a row that opens the
 * authorization text in a bottom sheet, a card of questions and answers, and a separate card for
 * each entry that areInstructions picks out. The load callbacks carry no data to the page. They
 * just move progress between loading, failed and loaded, while the content comes from the Summary
 * list through the selector. That list is positional, with the authorization first and the
 * questions after it. The sheet has its own open state and sits outside the progress branches, so
 * it stays mounted whichever branch is showing.
 */
import { useRoute, type RouteProp } from '@react-navigation/native';
import { Fragment, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { VisitCard } from '@/components/appointments/VisitCard';
import { IconAssets } from '@/components/assets';
import { Icon } from '@/components/core/Icon';
import { LoadFailure } from '@/components/core/LoadFailure';
import { Placeholder } from '@/components/core/Placeholder';
import { useLoad } from '@/components/core/useLoad';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { useSheet } from '@/components/overlays/useSheet';
import { ContinueButton } from '@/components/wizard/ContinueButton';
import { WizardPage } from '@/components/wizard/WizardPage';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView, TouchableView } from '@/foundation/primitives';
import { PrecheckinTexts } from '@/foundation/tables/texts/PrecheckinTexts';
import { cardFrame } from '@/foundation/theme/cardFrame';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goBack, useHeaderAction, type RouteParams } from '@/navigation';
import { useTrace } from '@/platform/performance';
import { useAppDispatch, useAppSelector } from '@/store';
import type { Failure } from '@/store/api';
import type { PrecheckinQuestion, SummaryAnswer } from '@/store/appointments/checkinTypes';
import { initSummary } from '@/store/appointments/requests';
import { setSummary } from '@/store/scheduling/slice';
import { areInstructions } from '../shared/areInstructions';
import { AuthorizationToProvideCare } from '../shared/AuthorizationToProvideCare';
import { NoSelectionView } from './NoSelectionView';
import { QuestionAswerView } from './QuestionAswerView';

/** A check-in that was saved, to be read again. */
export default function Summary() {
  // The parameters may be absent, hence the optional chaining here; the loader below has a branch
  // for a page opened without an appointment.
  const { params } = useRoute<RouteProp<RouteParams, 'Summary'>>();
  const appointmentId = params?.appointmentId;
  const dispatch = useAppDispatch();
  // Splits the list by position, not by content: of four entries the first feeds the sheet and the
  // other three are listed as questions. An empty list leaves authorization undefined and
  // questions empty, which is why the sheet reads authorization?.question.
  const [authorization, ...questions] = useAppSelector((state) => state.SCHEDULE_REDUCER.Summary);
  const { sheet, openSheet, closeSheet } = useSheet<'authorization'>();

  // The appointment is also passed to useLoad as its second argument, because the callback closes
  // over it and must not go on asking for a former visit.
  const [progress, load] = useLoad((onSuccess, onFailure) => {
    // Without an appointment nothing is requested and the page counts as loaded, so it shows
    // whatever the store holds at that moment.
    if (!appointmentId) return onSuccess();
    // Two outcomes arrive here. With a failure object the page offers a retry; without one the
    // visit simply has no saved answers, so the list is emptied and the load counts as a success,
    // which leads to the "No pre-check was saved" text.
    const onUploadFailure = (failure?: Failure) => {
      // Returning here leaves the stored list untouched; the failed branch doesn't render it.
      if (failure) return onFailure();
      // An earlier visit's answers may still be there.
      dispatch(setSummary([]));
      // Comes after the list is emptied, so that the loaded branch doesn't start out with the
      // answers of another visit.
      onSuccess();
    };
    // onSuccess is handed on as it is; the answers themselves are read through the selector above.
    dispatch(initSummary({ appointmentId, onSuccess, onUploadFailure }));
  }, appointmentId);
  // Starts the load on mount and again when the appointment changes. The same load function serves
  // as the retry of LoadFailure.
  useEffect(load, [load, appointmentId]);

  useTrace('Summary');
  // void drops the call's result, since React would take a returned value for a cleanup function.
  useEffect(() => void fireAnalyticEvent('Pre_check_Summary_screen'), []);
  useHeaderAction({
    left: {
      icon: IconAssets.ic_blue_back_arrow,
      goTo: 'back',
      testId: tID('summary/left'),
      label: 'Back',
      hint: 'Returns to previous page',
    },
  });

  // Needs no request of its own: the text came with the answers as the first entry of the list.
  const readAuthorization = () => {
    openSheet('authorization');
    fireAnalyticEvent('Pre_check_Summary_view_ATPC');
  };

  // The three placeholder heights double as React keys, so they have to stay distinct. The
  // questions are walked twice once loaded: the first pass returns null for instructions, the
  // second renders nothing but those, which puts them in cards below the answers whatever their
  // place in the list.
  return (
    <WizardPage
      foot={
        <ContinueButton
          title="Back"
          accessibilityHint="Returns to previous page"
          testID={tID('summaryback-btn')}
          onPress={goBack}
        />
      }
    >
      {progress === 'loading' &&
        [52, 240, 120].map((height) => <Placeholder key={height} height={height} />)}
      {progress === 'failed' && <LoadFailure what="answers" onRetry={load} />}
      {progress === 'loaded' && (
        <>
          <AuthorizationView onPress={readAuthorization} />
          <TextView
            size={17}
            font={Theme.fonts.PoppinsSemiBold}
            color={Theme.colors.text.secondary}
            accessibilityRole="header"
            testID={tID('summary_view_answer')}
          >
            Pre check-in questions & answers:
          </TextView>
          <VisitCard>
            {questions.length === 0 && (
              <NoSelectionView text="No pre-check was saved for this visit." />
            )}
            {questions.map((question, index) =>
              areInstructions(question) ? null : (
                <Fragment key={question.questionID}>
                  {index > 0 && <View style={styles.divider} />}
                  <QuestionAswerView {...question} />
                </Fragment>
              ),
            )}
          </VisitCard>
          {questions.filter(areInstructions).map((instructions) => (
            <PrevisitInstructions key={instructions.questionID} {...instructions} />
          ))}
        </>
      )}

      <LRVBottomSheet
        visible={sheet === 'authorization'}
        hasOwnScroll
        isShowHomeIndicator
        openDropSheetCallout={PrecheckinTexts.AuthorizationToProvideCare}
        closeBtnAccessibilityLabel="Close"
        closeBtnAccessibilityHint="Tap to close the text"
        backDrop={closeSheet}
      >
        <AuthorizationToProvideCare text={authorization?.question} onCloseModal={closeSheet} />
      </LRVBottomSheet>
    </WizardPage>
  );
}

type SavedQuestion = PrecheckinQuestion<SummaryAnswer>;

/**
 * Doesn't depend on the loaded entry: the row shows a fixed label and reports the press, and the
 * page decides what to open.
 */
const AuthorizationView = ({ onPress }: { onPress: () => void }) => (
  <TouchableView
    accessibilityRole="button"
    accessibilityLabel="summary"
    accessibilityHint="Tap here to view atpc"
    testID={tID('atpc')}
    style={styles.authorization}
    onPress={onPress}
  >
    <Icon
      source={IconAssets.tickIcon}
      size={24}
      accessible={false}
      testID="questionnaire/progress_active"
    />
    <TextView size={14} color={Theme.colors.text.secondary} style={styles.text}>
      Authorization to Provide Care
    </TextView>
    <TextView
      size={15}
      font={Theme.fonts.PoppinsSemiBold}
      color={Theme.colors.background.deepOrange}
    >
      {'View >'}
    </TextView>
  </TouchableView>
);

/**
 * The sentence is built from the question's own wording. "Please give no food" loses its first
 * "Please" and keeps the space after it, which gives "instructions to give no food"; this is why
 * the template has no space after "to".
 */
const PrevisitInstructions = ({ question }: SavedQuestion) => (
  <VisitCard>
    <View style={styles.row}>
      <Icon source={IconAssets.tickIcon} size={24} accessible={false} testID="pre_visit_active" />
      <TextView
        size={15}
        font={Theme.fonts.PoppinsSemiBold}
        color={Theme.colors.text.secondary}
        accessibilityRole="header"
        style={styles.text}
      >
        Anesthesia pre-visit instructions
      </TextView>
    </View>
    <View style={styles.divider} />
    <TextView size={14} color={Theme.colors.text.secondary} testID={tID('pre-visit/textview')}>
      {/* "Please give no food …" */}
      {`You have acknowledged the instructions to${question.replace('Please', '')}`}
    </TextView>
  </VisitCard>
);

/**
 * Declared below the components that use it, which works because they read it while rendering,
 * after the module has been evaluated. The minimum height of 52 matches the first placeholder, so
 * the row takes about the same room as what it replaces.
 */
const styles = StyleSheet.create({
  authorization: {
    ...cardFrame,
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 14,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
  divider: { height: 1, backgroundColor: Theme.colors.common.horizontalGray },
});
