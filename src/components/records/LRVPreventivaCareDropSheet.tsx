/*
 * Types the props of a sheet for preventive care, with `onClose` as the sole required one, and
 * exports a component that renders null for every set of props, so no handler is called from here.
 */
import type { FC } from 'react';
import type { UpcomingAppointment } from '@/store/appointments/types';

interface LRVPreventivaCareDropSheetProps {
  visible?: boolean;
  onClose: () => void;
  data?: object;
  makeAppointmentBtnTap?: (reasonId?: number) => void;
  visitHistoryBtnTap?: (recordCategoryId: number) => void;
  confirmAppointmentBtnTap?: (appointment: UpcomingAppointment) => void;
  appointmentDetailsBtnTap?: (appointment: UpcomingAppointment) => void;
  onPressFindAnotherLocation?: () => void;
  onSelectVaccination?: (item: { Name: string }, kind: 'Vaccines' | 'Parasites') => void;
  onSelectRecommendation?: (item: { Name: string }) => void;
  confirmLoading?: boolean;
  openShop?: () => void;
}

/** One kind of a pet's preventive care: what is due, and what to do now. */
export const LRVPreventivaCareDropSheet: FC<LRVPreventivaCareDropSheetProps> = () => null;
