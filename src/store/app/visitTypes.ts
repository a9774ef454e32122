/** Reasons for which a visit may be moved in the app. */
export const RESCHEDULE_ALLOWED_REASON_ID_LIST = [
  1, 2, 3, 18, 19, 20, 21, 53, 54, 87, 89, 90, 91, 92, 98, 201,
] as const;

export interface VetrixVisitType {
  VisitType: string;
  VisitTypeID: number;
  Reasons: readonly number[];
}

/** The practice system's visit types. Two of them are written with no-break spaces. */
export const VETRIX_VISIT_TYPES: readonly VetrixVisitType[] = [
  {
    VisitType: 'Surgery/Anesthesia',
    VisitTypeID: 5,
    Reasons: [30, 31, 32, 33, 34, 38, 39, 40, 76, 93, 94, 95, 96],
  },
  { VisitType: 'Other', VisitTypeID: 6, Reasons: [41, 42, 43, 44, 45, 97, 105, 106, 107] },
  {
    VisitType: 'Emergency/Urgent',
    VisitTypeID: 8,
    Reasons: [56, 58, 61, 62, 63, 64, 65, 67, 68, 73, 99, 100, 101, 102],
  },
  { VisitType: 'Diagnostic\u00a0Imaging', VisitTypeID: 9, Reasons: [79, 80, 81] },
  { VisitType: 'Follow\u00a0Up\u00a0Exam', VisitTypeID: 2, Reasons: [8, 9, 10, 11, 12, 13, 88] },
  { VisitType: 'Preventive Care', VisitTypeID: 1, Reasons: [1, 2, 3, 84, 87, 118] },
  { VisitType: 'Illness', VisitTypeID: 3, Reasons: [18, 19, 20, 21, 89, 90, 91, 92] },
  { VisitType: 'Injury', VisitTypeID: 7, Reasons: [53, 54, 98] },
];
