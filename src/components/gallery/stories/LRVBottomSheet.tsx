/*
 * Opens a sheet with a text field inside, so that it can be seen together with the keyboard. The
 * story holds the open state; the backdrop and the "Done" button both end in `close`.
 */
import { useState } from 'react';
import { TextInput } from 'react-native';
import { LRVButton } from '@/components/core/LRVButton';
import { LRVBottomSheet } from '@/components/overlays/LRVBottomSheet';
import { TextView } from '@/foundation/primitives';

export function Open() {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  // The sheet is rendered all the time and told by `visible` whether to show.
  return (
    <>
      <LRVButton
        type="bordered"
        title="Open the sheet"
        testID="open"
        onPress={() => setIsOpen(true)}
      />
      <LRVBottomSheet
        visible={isOpen}
        backDrop={close}
        isShowHomeIndicator
        openDropSheetCallout="Pet name"
      >
        <TextView size={20}>What is your pet called?</TextView>
        <TextInput placeholder="Name" style={{ height: 48, fontSize: 16 }} />
        <LRVButton type="borderedFilledOrange" title="Done" height={48} onPress={close} />
      </LRVBottomSheet>
    </>
  );
}
