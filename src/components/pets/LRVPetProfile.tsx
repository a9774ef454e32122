import type { FC } from 'react';
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';

/** The cover of a pet's details, with the tabs below it. */
export const LRVPetProfile: FC<MaterialTopTabBarProps> = () => null;
