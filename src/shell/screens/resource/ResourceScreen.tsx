/*
 * Draws a landing page in two parts: a strip of the user's pets, fed by usePetList, and below it
 * one card per entry of resourceLinks. The list's progress and its loader go to the strip
 * together, so that a failed load can be retried in place. A chosen pet's id goes on to openPet,
 * while a card opens its address with plain openLink, without the signed-in hand-off that the shop
 * screen uses.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Title } from '@/components/core/Title';
import { openPet } from '@/components/pets/openPet';
import { PetStrip } from '@/components/pets/PetStrip';
import { usePetList } from '@/components/pets/usePetList';
import { fireAnalyticEvent } from '@/foundation/analytics';
import { TextView } from '@/foundation/primitives';
import { ResourceTexts } from '@/foundation/tables/texts/ResourceTexts';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { openLink } from '@/platform/links';
import { LandingPage } from '../LandingPage';
import { LinkCard } from '../LinkCard';
import { resourceLinks } from './resourceLinks';

/** The way to a pet's care history and records, and to reading matter on the public site. */
export default function ResourceScreen() {
  // loadPets is only passed on as the retry handler; this component doesn't start the first load
  // itself.
  const [pets, loadPets] = usePetList();

  // The empty dependency list ties the event to mounting: a redraw, as when the pets arrive, isn't
  // counted as another view.
  useEffect(() => {
    fireAnalyticEvent('Care_History_Records_Screen_View');
  }, []);

  return (
    <LandingPage>
      <Title testID={tID('resource/title-lbl')}>{ResourceTexts.RESOURCE_TITLE}</Title>
      <TextView size={14} testID={tID('resource/title-lbl')}>
        {ResourceTexts.RESOURCE_DESCRIPTION}
      </TextView>
      <PetStrip
        progress={pets}
        onRetry={loadPets}
        onChoose={(id) => openPet(id, 'Resource')}
        margin={20}
        testIDs={{
          pets: 'resource/petlistview',
          archive: 'resource/ARCHIEVED',
          archivedPets: 'resource/showBreedList',
        }}
      />
      <View style={styles.rule} />
      <Title testID={tID('resource/title-2-lbl')}>{ResourceTexts.RESOURCE_TITLE_2}</Title>
      {resourceLinks.map((link) => (
        <LinkCard key={link.title} link={link} open={openLink} />
      ))}
    </LandingPage>
  );
}

const styles = StyleSheet.create({
  rule: { height: 1, marginVertical: 8, backgroundColor: Theme.colors.common.lightBlue },
});
