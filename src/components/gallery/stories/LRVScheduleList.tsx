/*
 * Shows four rows, one of them marked as the current item by its itemType.
 */
import { useState } from 'react';
import { IconAssets } from '@/components/assets';
import { LRVScheduleList } from '@/components/inputs/LRVScheduleList';

const rows = [
  { itemType: 'species', itemIcon: IconAssets.ic_petPawIcon, displayTitleValue: 'Dog' },
  {
    itemType: 'breed',
    itemIcon: IconAssets.breedIcon,
    displayTitleValue: 'Soft-coated Wheaten Terrier and Nova Scotia Duck Tolling Retriever',
  },
  { itemType: 'Spayed/Neutered', itemIcon: IconAssets.ic_gender_spayed, displayTitleValue: 'Yes' },
  { itemType: 'weight', itemIcon: IconAssets.weightIcon, displayTitleValue: ' ' },
];

export function Rows() {
  // The itemType is the identity of a row, so two rows must not share one. Pressing the current
  // row sets the same value again and changes nothing.
  const [open, setOpen] = useState('breed');
  return (
    <LRVScheduleList
      list={rows}
      profileItem={open}
      onItemPress={({ itemType }) => setOpen(itemType)}
    />
  );
}
