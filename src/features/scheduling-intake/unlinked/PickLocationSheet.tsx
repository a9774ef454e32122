import { View } from 'react-native';
import { ImageAssets } from '@/components/assets';
import { PetSheet, type PetSheetState } from '@/components/pet-form/PetSheet';
import { LinkRow } from '@/components/wizard/LinkRow';
import { ImageView, TextView } from '@/foundation/primitives';
import { tID } from '@/foundation/theme/scaling';
import { Theme } from '@/foundation/theme/Theme';
import { goTo } from '@/navigation';

const { secondary } = Theme.colors.text;

/** Has the owner of a pet that can't be booked for here call a hospital. */
export const PickLocationSheet = ({ visible, onClose }: PetSheetState) => (
  <PetSheet title="Other species" visible={visible} onClose={onClose}>
    <View style={{ gap: 10 }}>
      <Paw testID="schedule/addpet/breed/paw-icn" />
      <TextView size={18} align="center" color={secondary} testID={tID('breed/sub-text-1')}>
        You may need a special kind of appointment.
      </TextView>
      <TextView size={15} align="center" color={secondary} testID={tID('breed/sub-txt-2')}>
        Please call instead to make sure we have the right staff.
      </TextView>
      <LinkRow
        role="button"
        text="Pick a location >"
        textTestID={tID('schedule/addpet/breed/pick-a-location-txt')}
        accessibilityLabel="Pick a location"
        accessibilityHint="Tap to open Location search"
        testID={tID('schedule/addpet/breed/pick-a-location-btn')}
        onPress={() => {
          onClose();
          goTo('FindNearByLocation', { navigateTo: 'Login', referer: 'Welcome Screen' });
        }}
      />
    </View>
  </PetSheet>
);

export const Paw = ({ testID }: { testID: string }) => (
  <ImageView
    source={ImageAssets.ic_paw_mobile}
    resizeMode="contain"
    accessibilityLabel="Paw Icon"
    accessibilityHint="Image of paw icon"
    testID={testID}
    style={{ width: 50, height: 50, flexGrow: 0, alignSelf: 'center' }}
  />
);
