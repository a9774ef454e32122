/*
 * Offers a button for each set of props and shows them all in one and the same sheet. The chosen
 * name is the only state, and each way out of the sheet clears it.
 */
import { useState, type ComponentProps } from 'react';
import { View } from 'react-native';
import { LRVButton } from '@/components/core/LRVButton';
import { LRVBasicDropsheet } from '@/components/overlays/LRVBasicDropsheet';

/**
 * A key is at once the button's title, its test ID and the value kept in `open`.
 */
const offers: Record<string, Partial<ComponentProps<typeof LRVBasicDropsheet>>> = {
  'Face ID': { type: 'FaceID' },
  'Touch ID again': { type: 'TouchID', reEnable: true },
  Biometrics: { type: 'Biometrics' },
  'Own texts': {
    headingTitle: 'Update device permissions',
    contentText: 'Please tap below to enable the camera.',
    buttonText: 'Update settings',
  },
};

export function Offers() {
  // An empty text means closed. It finds no offer, and spreading `undefined` adds no props.
  const [open, setOpen] = useState('');
  const close = () => setOpen('');
  return (
    <View style={{ gap: 8 }}>
      {Object.keys(offers).map((name) => (
        <LRVButton
          key={name}
          type="bordered"
          title={name}
          testID={name}
          onPress={() => setOpen(name)}
        />
      ))}
      <LRVBasicDropsheet
        {...offers[open]}
        visible={open !== ''}
        onBackDrop={close}
        onClickEnable={close}
        onClickNoThanks={close}
      />
    </View>
  );
}
