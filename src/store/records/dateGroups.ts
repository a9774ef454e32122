import { labDay } from './labDay';
import type { BoarderRecord, DateGroup, PetRecordCenter, RecordCenter } from './types';

/** The reply with each of its lists by day as the record pages show it. */
export function addDateGroups(
  reply: Partial<RecordCenter>,
  boarderRecord: BoarderRecord | null,
): PetRecordCenter {
  return {
    ...reply,
    ModifiedListLabResults: groupsOf(reply.ListLabResults)?.map(({ date, value }) => ({
      date: labDay(date),
      value,
    })),
    ModifiedVaccines: groupsOf(reply.Vaccines),
    ModifiedMedications: groupsOf(reply.Medications),
    ModifiedBoarderGrommers: [boarderRecord],
  };
}

/** The days with records. An empty list may come as null; only an absent one is a failure. */
function groupsOf<Item>(
  days: Record<string, Item[] | null> | null | undefined,
): DateGroup<Item>[] | undefined {
  if (days === undefined) return undefined;
  return Object.entries(days ?? {}).flatMap(([date, value]) =>
    value?.length ? [{ date, value }] : [],
  );
}
