/*
 * Lets one row at a time be chosen; the last has a long label and no icon.
 */
import { useState } from 'react';
import { IconAssets } from '@/components/assets';
import { LRVCheckBoxList } from '@/components/inputs/LRVCheckBoxList';

const rows = [
  { label: 'Female', img: IconAssets.maleGenIcon },
  { label: 'Male', img: IconAssets.femaleGenIcon },
  { label: 'Sir Barksalot the Third of Willowbrook, formerly of Greater Pawtucket' },
];

/**
 * Only the index is kept. `selected` is worked out from it on each render, so two rows can't be
 * marked together.
 */
export function Choice() {
  const [chosen, setChosen] = useState(0);
  return (
    <LRVCheckBoxList
      data={rows.map((row, index) => ({ ...row, selected: index === chosen }))}
      onClick={setChosen}
    />
  );
}
