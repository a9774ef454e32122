/*
 * Lays out one pet's boarding record for sharing: a logo, a heading, a share button and three
 * titled lists. One hook supplies the record with its progress and a way to load it again, and
 * another does the sharing; this page only decides what to show for their states. Once there is a
 * record, its fields are spread into the lists, and each list becomes a section of entries.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { IconAssets, ImageAssets } from '@/components/assets';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { useLowerEdge } from '@/components/containers/useLowerEdge';
import { LoadFailure } from '@/components/core/LoadFailure';
import { LRVButton } from '@/components/core/LRVButton';
import { Placeholder } from '@/components/core/Placeholder';
import { SectionTitle } from '@/components/core/SectionTitle';
import { Title } from '@/components/core/Title';
import { ImageView, TextView } from '@/foundation/primitives';
import { formatDate } from '@/foundation/rules/dates';
import { byName } from '@/foundation/rules/lists';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useHeaderAction } from '@/navigation';
import { startTrace } from '@/platform/performance';
import type { BoarderRecord } from '@/store/records/types';
import { useBoarderRecord } from '../boarding/useBoarderRecord';
import { useShareBoarderRecord } from '../boarding/useShareBoarderRecord';
import { CareEntry, ID, TestEntry } from './RecordEntries';

/** The pet's health on one page, for whoever boards or grooms it. */
export default function ShareableRecords() {
  // The page pads 20 on all sides, and this value replaces the one at the bottom, because a single
  // side outranks the general padding.
  const paddingBottom = useLowerEdge();
  // A record outranks the progress below: while there is one it stays on the page, even if a later
  // load fails. The failure with its retry shows only without a record, and any other progress
  // shows the placeholder.
  const { record, progress, load } = useBoarderRecord();
  // While sharing runs, the button is disabled, so a second tap cannot start another share, and a
  // spinner stands beside it.
  const { isSharing, shareRecord } = useShareBoarderRecord();

  useHeaderAction({
    left: {
      icon: IconAssets.ic_blue_back_arrow,
      goTo: 'back',
      testId: tID('MyPets/ShareableRecords/header/left-btn'),
      label: 'Back',
      hint: 'Tap to go to previous screen',
    },
  });

  const share = async () => {
    const trace = startTrace('MyPetsDisplayHighlights.GeneratePDFGroomers');
    // The trace stops only after this has settled, so it measures the whole share and not just its
    // start.
    await shareRecord();
    trace.stop();
  };

  return (
    <ScrollContainerView style={styles.screen}>
      <View style={[styles.page, { paddingBottom }]}>
        <ImageView
          source={ImageAssets.lorvane_hospital_logo}
          resizeMode="contain"
          accessibilityLabel="Lorvane Logo"
          accessibilityHint="Image of lorvane logo"
          testID={tID(`${ID}/lorvane-logo`)}
          style={styles.logo}
        />
        {record ? (
          <>
            <Heading name={record.PatientName} />
            <View style={styles.share}>
              <LRVButton
                type="borderedSharebleRecord"
                title="Share record"
                iconSrc={IconAssets.shareable_icon}
                iconPosition="right"
                iconSize="medium"
                paddingRight={12}
                disabled={isSharing}
                testID={tID('mypets/highlights/shareablerecordscreen/sharerecord-btn')}
                onPress={share}
              />
              {isSharing && (
                <ActivityIndicator
                  size="large"
                  color={Theme.colors.background.orange}
                  accessibilityLabel="Sharing record"
                />
              )}
            </View>
            <Lists {...record} />
          </>
        ) : progress === 'failed' ? (
          <LoadFailure what="records" onRetry={load} />
        ) : (
          <Placeholder height={400} />
        )}
      </View>
    </ScrollContainerView>
  );
}

/**
 * The two titles form one sentence on two lines, each with a test id of its own. The date below is
 * the day on which the page is drawn, not a date out of the record.
 */
const Heading = ({ name = '' }: { name?: string }) => (
  <View>
    <Title testID={tID(`${ID}/pet-name`)}>{`${name}'s boarding and`}</Title>
    <Title testID={tID(`${ID}/grooming-txt`)}>grooming records</Title>
    <TextView size={14} color={Theme.colors.text.darkGray} testID={tID(`${ID}/date`)}>
      {formatDate(new Date(), 'shortDay')}
    </TextView>
  </View>
);

/**
 * Vaccines and treatments are named by Description, but tests by LabTest, so each list tells
 * byName which field to use. The index is the key, which ties a row to its place in the list
 * rather than to its entry.
 */
const Lists = ({ VaccineList, TreatmentList, TestList }: BoarderRecord) => (
  <>
    <List title="Vaccines" testID="vaccines-txt">
      {byName(VaccineList, (item) => item.Description).map((vaccine, index) => (
        <CareEntry key={index} kind="vaccine" item={vaccine} />
      ))}
    </List>
    <List title="Parasite control" testID="parasite-txt">
      {byName(TreatmentList, (item) => item.Description).map((treatment, index) => (
        <CareEntry key={index} kind="treatment" item={treatment} />
      ))}
    </List>
    <List title="Parasite tests" testID="parasitetests-txt">
      {byName(TestList, (test) => test.LabTest).map((test, index) => (
        <TestEntry key={index} {...test} />
      ))}
    </List>
  </>
);

/**
 * The title does not depend on the entries, so a section whose list is empty still shows its
 * heading.
 */
const List = ({ title, testID, children }: ListProps) => (
  <View>
    <SectionTitle testID={tID(`${ID}/${testID}`)}>{title}</SectionTitle>
    {children}
  </View>
);

interface ListProps {
  title: string;
  /**
   * Only the end of the test id: List puts the page's ID and a slash before it.
   */
  testID: string;
  children: ReactNode;
}

/**
 * The gap of the page sets the distance between logo, heading, share row and lists, so those
 * blocks need no margins here.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: Theme.colors.background.secondary },
  page: { gap: 20, padding: 20 },
  logo: { width: 162, height: 50, flexGrow: 0 },
  share: { flexDirection: 'row', alignItems: 'center', gap: 16 },
});
