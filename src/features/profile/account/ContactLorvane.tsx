/*
 * Lays out a scrolling page of contact cards, followed by the head office's address and a note
 * about emailing. Cards and wording come from SettingsTexts, so a topic is added there and not
 * here. Each entry's header and contacts go to a Collider, which does its own opening and closing;
 * this page holds no state. Pressing the address hands over to the maps function.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { IconAssets } from '@/components/assets';
import { PageColumn } from '@/components/containers/PageColumn';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { Icon } from '@/components/core/Icon';
import { Title } from '@/components/core/Title';
import { openMaps } from '@/foundation/device/openMaps';
import { TextView, TouchableView } from '@/foundation/primitives';
import { SettingsTexts } from '@/foundation/tables/texts/SettingsTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { useHeaderAction } from '@/navigation';
import { announce } from '@/platform/accessibility';
import { useTrace } from '@/platform/performance';
import { Collider } from './Collider';

/** Whom to call, text or write to about what, and where the head office is. */
export default function ContactLorvane() {
  useTrace('ContactLorvane');

  // The arrow goes back to whichever page opened this one.
  useHeaderAction({
    left: {
      icon: IconAssets.ic_left_arrow_blue,
      goTo: 'back',
      testId: tID('Profile/AccountDetails/header/left-btn'),
      label: 'Back Arrow',
      hint: '',
    },
  });

  // The empty dependency list makes this run once when the page mounts. Without it the heading
  // would be announced again after each render.
  useEffect(() => {
    announce('Contact Lorvane, heading');
  }, []);

  // Cards appear in the order of the table, and header is their React key, so no two topics may
  // share one. The address is shown and read out here but isn't passed to openMaps; where the map
  // opens is decided there, so a change of address may concern both places.
  return (
    <ScrollContainerView style={styles.screen}>
      <PageColumn style={styles.page}>
        <Title size={20} accessibilityLabel={`${SettingsTexts.WAYS_TO_REACH}, heading.`}>
          {SettingsTexts.WAYS_TO_REACH}
        </Title>
        {SettingsTexts.CONTACTLORVANE.map(({ header, data }) => (
          <Collider key={header} title={header} data={data} />
        ))}
        <Title size={20} style={styles.office}>
          Lorvane headquarters
        </Title>
        <TouchableView
          style={styles.address}
          accessibilityRole="button"
          accessibilityLabel={`Open ${SettingsTexts.HALBRIDGE_ADDRESS} in Maps`}
          testID="/header/"
          onPress={openMaps}
        >
          <TextView
            size={15}
            flex-s={1}
            font={Theme.fonts.PoppinsBold}
            color={Theme.colors.text.newBlue}
          >
            {SettingsTexts.HALBRIDGE_ADDRESS}
          </TextView>
          <Icon
            source={IconAssets.direction_NoBg_Icon}
            size={24}
            accessible={false}
            testID="/image/"
          />
        </TouchableView>
        <TextView size={13} style={styles.note}>
          {SettingsTexts.WHEN_EMAILING_US}
        </TextView>
      </PageColumn>
    </ScrollContainerView>
  );
}

/**
 * The note's top border draws the line that sets it off from the address, with its margin above
 * that line and its padding below.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: Theme.colors.background.secondary },
  page: { gap: 12 },
  office: { marginTop: 12 },
  address: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  note: {
    marginTop: 4,
    paddingTop: 16,
    borderTopWidth: 1,
    borderColor: Theme.colors.common.horizontalGray,
  },
});
