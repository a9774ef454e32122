/*
 * Shows one location card in many states. Every story starts from the same hospital and overrides
 * only the props that make its case.
 */
import type { ComponentProps } from 'react';
import { LRVLocationItem } from '@/components/hospitals/LRVLocationItem';

/**
 * The overrides are spread last, so they win over the defaults. An explicit undefined wins too,
 * which is how WithoutPhoneAndDistance drops the distance of 1.4.
 */
const card = (more?: Partial<ComponentProps<typeof LRVLocationItem>>) => (
  <LRVLocationItem
    testID="hospital"
    hospitalId={1201}
    locationName="Lorvane Midtown"
    locationAddress="1820 Capitol Row, Sacramento, CA 95816"
    phoneNumber="9165551201"
    mapURL="https://maps.google.com/maps?daddr=1820+Capitol+Row"
    distance={1.4}
    {...more}
  />
);

/**
 * Shared by the two details stories, so a change here reaches both.
 */
const details = { isCallDirectionArrocIconOff: true, isLocationDetails: true, isDisabled: true };
const long = {
  locationName: 'Lorvane Pet Hospital at the Rancho Cordova Marketplace and Gardens',
  locationAddress:
    '11020 Coloma Square Shopping Center, Building C, Suite 1400, Rancho Cordova, CA 95670',
};

export const Nearest = () => card({ showNearest: true });

export const LongNameOfAPartner = () =>
  card({ ...long, hospitalType: 'Houndley', isLoggedInUser: true });

export const Preferred = () => card({ isLoggedInUser: true, isPreffered: true });

export const LastVisited = () => card({ isLoggedInUser: true, isLastVisited: true });

/**
 * Phone and map link are cleared with null, the distance with undefined; leaving the keys out
 * would bring the default values back.
 */
export const WithoutPhoneAndDistance = () =>
  card({ phoneNumber: null, mapURL: null, distance: undefined });

export const WithTheBar = () => card({ isBottomButton: true });

/**
 * The two spread objects have no key in common, so their order doesn't matter.
 */
export const Details = () =>
  card({ ...details, ...long, isLoggedInUser: true, isBottomButton: true });

export const DetailsWithoutOnlineBooking = () =>
  card({ ...details, isOnlineScheduling: true, hospitalType: 'Houndley' });
