import { IconAssets } from '@/components/assets';

/** Icons of the account's and the pets' menus, by the type of the row. */
export const menuIcons = {
  profile: IconAssets.profileIcon,
  PetsAndPlans: IconAssets.icon_reason_new_pet,
  contact: IconAssets.ic_call,
  manage: IconAssets.ic_creditCard_icon,
  marketing: IconAssets.reportIssue,
  password: IconAssets.fingerPrint,
  permissions: IconAssets.deviceSettings,
  shipping: IconAssets.map,
  chat: IconAssets.chatIcon,

  overview: IconAssets.infoIcon,
  visit_history: IconAssets.ic_calendar,
  pet_profile: IconAssets.icon_reason_new_pet,
  weight: IconAssets.weightIcon,
  medical: IconAssets.medicationIcon,
  visit_summaries: IconAssets.notesIcon,
  exam_reports: IconAssets.icon_reason_checkup,
  lab_record: IconAssets.ic_test_type_default,
  medical_history: IconAssets.ic_Pill,
  vaccine: IconAssets.ic_Syringe,
  groomer: IconAssets.ic_gender_spayed,
  billing: IconAssets.ic_creditCard_icon,
  invoices: IconAssets.ic_invoice,
  medications: IconAssets.ic_Pill,

  /** Any other row leads to a document. */
  default: IconAssets.ic_exam_icon,
};

export type MenuIcon = keyof typeof menuIcons;
