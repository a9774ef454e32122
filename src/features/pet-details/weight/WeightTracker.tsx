/*
 * Lays out the weight screen as a scrolling column with a title, and passes the pet that AboutPet
 * hands to its render function on to Weight, without keeping any state or looking up the pet
 * itself.
 */
import { PageColumn } from '@/components/containers/PageColumn';
import { ScrollContainerView } from '@/components/containers/ScrollContainerView';
import { Title } from '@/components/core/Title';
import { AboutPet } from '@/components/pets/AboutPet';
import { tID } from '@/foundation/theme/scaling';
import { Weight } from './Weight';

/** How heavy a pet is, was and should be. */
export default function WeightTracker() {
  return (
    <AboutPet>
      {(pet) => (
        <ScrollContainerView>
          <PageColumn>
            <Title size={32} accessibilityLabel="Weight screen" testID={tID('message-txt')}>
              Weight
            </Title>
            <Weight pet={pet} />
          </PageColumn>
        </ScrollContainerView>
      )}
    </AboutPet>
  );
}
