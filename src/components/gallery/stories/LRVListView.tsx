/*
 * Shows a list of visit types, once without a selection and once with the selection kept in state.
 */
import { useState } from 'react';
import { LRVListView } from '@/components/unlinked/LRVListView';
import type { VisitTypeRecord } from '@/store/scheduling/types';

/**
 * The ids jump from 4 to 7, so a position in this array can't stand in for an id.
 */
const types: VisitTypeRecord[] = [
  { AppointmentTypeId: 1, Key: 1, Text: 'Preventive care' },
  { AppointmentTypeId: 2, Key: 2, Text: 'New patient' },
  { AppointmentTypeId: 3, Key: 3, Text: 'Something’s not quite right with my pet' },
  { AppointmentTypeId: 4, Key: 4, Text: 'Injury' },
  { AppointmentTypeId: 7, Key: 7, Text: 'Anything else' },
];

export const NothingChosen = () => <LRVListView data={types} onClick={() => undefined} />;

export function Chosen() {
  // Index 2 is the record with id 3. The state holds the whole record, and onClick is the setter
  // itself.
  const [type, setType] = useState(types[2]);
  return <LRVListView data={types} selected={type} onClick={setType} />;
}
