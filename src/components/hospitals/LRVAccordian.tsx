/*
 * Declares the props of an accordion together with a component that takes none of them into
 * account and draws nothing. Every prop is optional, so an element without props type-checks, and
 * a caller may pass content, handlers or an appointment without any effect on the screen. The
 * callbacks, such as onAccordionToggle and onButtonPress, are not called from here. What the file
 * provides to its callers is thus the typed contract.
 */
import type { FC, ReactNode, RefObject } from 'react';
import type { ImageSourcePropType, StyleProp, View, ViewStyle } from 'react-native';
import type { UpcomingAppointment } from '@/store/appointments/types';

interface LRVAccordianProps {
  content?: ReactNode;
  heading?: string;
  size?: number;
  imgIconSource?: ImageSourcePropType;
  imageSize?: number;
  indicatorImage?: ImageSourcePropType;
  indicatorText?: string;
  /** "active" or any other; chooses the arrow. */
  status?: string;
  statusColor?: string;
  borderColor?: string;
  customArrowIcon?: ImageSourcePropType;
  typeAccordion?: boolean;
  recordCenterFilter?: boolean;
  expandedView?: boolean;
  onAccordionToggle?: (expanded: boolean) => void;
  headerTextExtraProps?: object;
  headerContainerExtraProps?: object;
  renderBottomLineExtraStyles?: StyleProp<ViewStyle>;
  shadowContainerViewExtraStyles?: StyleProp<ViewStyle>;
  /** Makes it the card of an upcoming appointment. */
  appointment?: UpcomingAppointment;
  appointmentDetails?: () => void;
  parentContainerRef?: RefObject<View | null>;
  onToolTipClick?: (x: number, y: number, offset: number, isDropOff: boolean) => void;
  shouldShowConfirmButton?: boolean;
  showConfirmButton?: boolean;
  isAppointmentConfirmed?: boolean;
  showLoader?: boolean;
  onButtonPress?: () => void;
  index?: number;
  testID?: string;
}

/** A heading that opens and closes what stands below it. */
export const LRVAccordian: FC<LRVAccordianProps> = () => null;
