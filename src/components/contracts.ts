import type { ImageSourcePropType } from 'react-native';
import type { RouteName } from '@/navigation/routes';
import type { SlotGroup } from '@/store/hospitals/types';

/** Where a header button leads: nothing more, a route, or a route with its parameters. */
export type HeaderTarget = HeaderPlace | { screenName?: HeaderPlace; params?: object } | void;

/** A page that the one in front is left for, the one below, or nothing. */
type HeaderPlace = RouteName | 'back' | 'ignore';

/** A button of the stack header. It is drawn when it has both a picture and somewhere to go. */
export interface HeaderButton {
  icon?: ImageSourcePropType;
  /**
   * "back", a route's name, or a function. What the function returns is opened too; "ignore" or
   * nothing leaves it at the function's own work.
   */
  goTo?: HeaderPlace | (() => HeaderTarget);
  testId?: string;
  label?: string;
  hint?: string;
  /** Ask first whether the user wants to leave. */
  exitModal?: boolean;
}

/** What a screen writes into its route's parameters for the header to draw. */
export interface HeaderAction {
  left?: HeaderButton;
  right?: HeaderButton;
  /** Read by the cover of the pet's details only. */
  name?: string;
  age?: string;
  /** A picture of the app, or an address. */
  petImage?: number | string;
}

/** The looks of the header's progress bar. */
export interface ProgressBarLooks {
  progressBG?: string;
  constainerBG?: string;
  constainerH?: number;
  constainerBR?: number;
  constainerP?: number;
}

/** What the header reads from a route's parameters. */
export interface HeaderParams {
  action?: HeaderAction;
  isMiddleProgressBar?: boolean;
  progressPoints?: number;
  progressValue?: number;
  progresbarExtraProps?: ProgressBarLooks;
  /** Where one of its buttons has led from. */
  screenFrom?: string;
}

/** One time of a day, narrowed to one kind of appointment. */
export interface TimeSlotEntry extends Pick<SlotGroup, 'slotTime' | 'slotUnix'> {
  slotText: 'Drop-off' | 'In-room';
  /** Never empty. */
  appointments: SlotGroup['appointments'];
}
