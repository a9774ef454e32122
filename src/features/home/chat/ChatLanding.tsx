/*
 * Shows the ways to get help, from a chat or the wellness plans at the top to customer service and
 * emergency help at the bottom. Only the top section depends on the pets: it follows the progress
 * of their load and then the question whether one of them has a plan. The other sections can be
 * used while the pets load or after they failed. Presses go through `HelpButton`, which reports
 * them to analytics before it acts.
 */
import { useEffect } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import { PageColumn } from '@/components/containers/PageColumn';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import type { ButtonVariant } from '@/components/core/buttonLooks';
import { CardButton } from '@/components/core/CardButton';
import { LoadFailure } from '@/components/core/LoadFailure';
import { Placeholder } from '@/components/core/Placeholder';
import { SectionTitle } from '@/components/core/SectionTitle';
import { Title } from '@/components/core/Title';
import { EmergencySheet } from '@/components/emergency/EmergencySheet';
import { openEmergency } from '@/components/emergency/openEmergency';
import { useSheet } from '@/components/overlays/useSheet';
import { usePetList } from '@/components/pets/usePetList';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { isAnyPetHasVWPPlan } from '@/foundation/rules/petLists';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import { SettingsTexts } from '@/foundation/tables/texts/SettingsTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo, useHeaderAction } from '@/navigation';
import { openLink } from '@/platform/links';
import { useTrace } from '@/platform/performance';
import { useAppDispatch, useAppSelector } from '@/store';
import { initFetchHospitals } from '@/store/hospitals/requests';

/**
 * The numbers of the button texts and hints follow the buttons: 1 is the chat, 2 the plans, 3 the
 * customer service and 4 the emergency. Numbers 1 and 2 exclude each other, as `hasPlan` chooses
 * between them. The links are kept in the same table.
 */
const texts = SettingsTexts.CHAT_LANDING_SCREEN;

/** All ways to get help: a petcare professional, the customer service, the nearest hospital. */
export default function ChatLanding() {
  const dispatch = useAppDispatch();
  // The selector gives a boolean, so a change in the pet list renders the screen again only when
  // the answer changes. The answer counts only once the pets are loaded, which is why it is used
  // under `loaded` alone.
  const hasPlan = useAppSelector((state) => isAnyPetHasVWPPlan(state.HOME_REDUCER.PetList));
  // `pets` is the progress of the load and not the list, which lives in the store. Its value is a
  // key of `careTalk`; `loadPets` starts the load again after a failure.
  const [pets, loadPets] = usePetList();
  // The page opens this sheet only through the callback that it hands to `openEmergency`, not
  // directly on the press.
  const { sheet, openSheet, closeSheet } = useSheet<'emergency'>();
  useTrace('Chat.LaunchPetSelectionScreen');

  // Loads the hospitals ahead, so that an emergency doesn't wait for them.
  useEffect(() => {
    // Runs on mount and not on later renders, as `dispatch` stays the same. Nothing here waits for
    // the result or shows its progress.
    dispatch(
      initFetchHospitals({ screenName: 'FindNearByLocation', filter: false, isQuiet: true }),
    );
  }, [dispatch]);

  useHeaderAction({
    left: {
      icon: IconAssets.back,
      goTo: 'back',
      testId: tID('careChat/landingScreen/header/left-btn'),
      label: 'Back',
      hint: 'Tap to go to previous screen',
    },
  });

  // One entry for each progress of the pets. All the elements are created on each render, but only
  // the one picked by `careTalk[pets]` is mounted. With a failed load the client sees the retry,
  // whatever `hasPlan` says; after a successful one, a client with a plan gets the chat and its
  // disclaimer, and another client the link to the plans.
  const careTalk = {
    // Without the pets nobody knows whether the client has a plan already.
    loading: <Placeholder height={48} />,
    failed: <LoadFailure what="pets" onRetry={loadPets} />,
    loaded: hasPlan ? (
      <>
        <HelpButton
          type="buttonIconOrange"
          title={texts.btn_title1}
          hint={texts.hint1}
          icon={IconAssets.landing_chat}
          tag="Chat_With_Petcare_Professional"
          testID="petcare_professional/button"
          onPress={() => goTo('CareTalk', { chatType: 'CareTalk' })}
        />
        <Text testID="disclaimer_text">{texts.disclaimer_label}</Text>
      </>
    ) : (
      <HelpButton
        type="buttonWithOrangeIconNew"
        title={texts.btn_title2}
        hint={texts.hint2}
        icon={IconAssets.landing_chat_link}
        tag="Chat_Explore_Vantory_Wellness_Plans"
        testID="Wellness_Plans"
        onPress={() => openLink(texts.wellness_planes)}
      />
    ),
  };

  return (
    <ScrollContainerView style={styles.screen}>
      <PageColumn style={styles.page}>
        <Title testID={tID('careChat/landingScreen/title')}>{texts.label1}</Title>
        <SectionTitle testID={tID('careChat/landingScreen/subtitle')}>{texts.label2}</SectionTitle>
        <Text testID="subTitle2">{texts.label3}</Text>
        {careTalk[pets]}
        <View style={styles.rule} />
        <SectionTitle testID={tID('careChat/landingScreen/servicetitle')}>
          {texts.label4}
        </SectionTitle>
        <Text testID="serviceSubtitle">{texts.label5}</Text>
        <HelpButton
          type="buttonWithIconDarkNew"
          title={texts.btn_title3}
          hint={texts.hint3}
          icon={IconAssets.landing_chat_blue}
          tag="Chat_Get_Help"
          testID="get_help"
          onPress={() => openLink(texts.get_help_url)}
        />
        <View style={styles.rule} />
        <HelpButton
          type="buttonWithBlueIconDarkBlueText"
          title={texts.btn_title4}
          hint={texts.hint4}
          icon={IconAssets.landing_chat_emergency}
          tag="Chat_Emergency_Help"
          testID="emergency_help"
          onPress={() => openEmergency(() => openSheet('emergency'))}
        />
      </PageColumn>
      <EmergencySheet host="Home" visible={sheet === 'emergency'} onClose={closeSheet} />
    </ScrollContainerView>
  );
}

/**
 * `testID` is just the last part of the ID; the component adds the path of the page.
 */
interface TextProps {
  children: string;
  testID: string;
}

/**
 * Hides the usual meaning of `Text` in this module: it is a `TextView` with the size and colour of
 * the page. A `testID` of `subTitle2` becomes `careChat/landingScreen/subTitle2` before it goes
 * through `tID`.
 */
const Text = ({ children, testID }: TextProps) => (
  <TextView
    size={15}
    color={Theme.colors.text.secondary}
    testID={tID(`careChat/landingScreen/${testID}`)}
  >
    {children}
  </TextView>
);

interface HelpButtonProps {
  type: ButtonVariant;
  title: string;
  hint: string;
  icon: ImageSourcePropType;
  /**
   * Fired by `HelpButton` itself, so `onPress` mustn't report the same tag, or the press would
   * count twice.
   */
  tag: AnalyticsTag;
  testID: string;
  onPress: () => void;
}

/**
 * Keeps the report and the action of a press together, so that a new button on this page can't
 * forget the report: `tag` is a required prop.
 */
const HelpButton = ({ type, title, hint, icon, tag, testID, onPress }: HelpButtonProps) => (
  <CardButton
    type={type}
    title={title}
    iconSrc={icon}
    accessibilityHint={hint}
    testID={tID(`careChat/landingScreen/${testID}`)}
    onPress={() => {
      // Goes first, so that the press is counted even when the action leaves the screen or throws.
      fireAnalyticEvent(tag);
      onPress();
    }}
  />
);

const styles = StyleSheet.create({
  screen: { backgroundColor: Theme.colors.background.secondary },
  page: { gap: 12 },
  rule: { height: 1, marginVertical: 8, backgroundColor: Theme.colors.common.horizontalGray },
});
