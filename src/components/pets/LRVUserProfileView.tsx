/*
 * Describes a profile menu as plain data: sections with a header, each with its list of items.
 */
import type { FC } from 'react';

export interface MenuItem {
  title: string;
  link: string;
  type?: string;
  hint?: string;
  fireAnalyticEventTag?: string;
}

export interface MenuSection {
  header: string;
  subHeaderTitle?: string;
  data: MenuItem[];
}

interface LRVUserProfileViewProps {
  data: MenuSection[];
  /**
   * Takes the whole item, so its analytics tag comes along.
   */
  onClick: (item: MenuItem) => void;
  testId?: string;
}

/** A profile menu in sections. */
export const LRVUserProfileView: FC<LRVUserProfileViewProps> = () => null;
