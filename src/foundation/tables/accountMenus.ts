import type { ImageSourcePropType } from 'react-native';
import { IconAssets } from '@/components/assets';
import type { MenuIcon } from '@/components/menu/menuIcons';
import { version } from '@/foundation/identity';
import { settings } from '@/foundation/settings';
import type { AnalyticsTag } from '@/foundation/tables/tags';
import type { RouteName } from '@/navigation';

type WebAddress = `https://${string}`;

/** A row of a menu. It opens a route, or a web page in the browser. */
export interface MenuRow {
  title: string;
  link: RouteName | WebAddress;
  /** Sent when the row is tapped. */
  fireAnalyticEventTag?: AnalyticsTag;
}

export interface AccountRow extends MenuRow {
  /** Chooses the row's icon. A "manage" row opens its page signed in. */
  type: MenuIcon;
  hint: string;
}

interface AccountSection {
  header: string;
  subHeaderTitle?: string;
  data: readonly AccountRow[];
}

/** The account hub, section by section. */
export const USER_PROFILE_LANDING_DATA: readonly AccountSection[] = [
  {
    header: 'Profile',
    data: [
      {
        title: 'Account details',
        type: 'profile',
        link: 'AccountDetails',
        hint: 'Tap here to view account information',
      },
      {
        title: 'Contact information',
        type: 'contact',
        link: 'ContactInformation',
        hint: 'Tap here to view or update contact details',
      },
      {
        title: 'Shipping address',
        type: 'shipping',
        link: 'ShippingAddress',
        hint: 'Tap here to view or update shipping address',
      },
      {
        title: 'Password & security',
        type: 'password',
        link: 'ChangePassword',
        hint: 'Tap here to manage password and security',
      },
      {
        title: 'Device permissions',
        type: 'permissions',
        link: 'DevicePermissions',
        hint: 'Tap here to manage device level permissions',
      },
      {
        title: 'Marketing preferences',
        type: 'marketing',
        link: 'marketingPreferences',
        hint: 'Tap here to view or update marketing preferences',
      },
    ],
  },
  {
    header: 'Pets and plans',
    data: [
      {
        title: 'Your pets',
        type: 'PetsAndPlans',
        link: 'YourPetsSettings',
        hint: 'Tap here to view Pets and plans Information',
      },
    ],
  },
  {
    header: 'Support',
    subHeaderTitle: `App Version ${version}`,
    data: [
      {
        title: 'Chat with support',
        type: 'chat',
        link: settings.customerWebChat,
        hint: 'Tap here to chat with support. Opens in a new browser.',
        fireAnalyticEventTag: 'OffsiteLink_ChatSupportClick',
      },
      {
        title: 'Contact Lorvane',
        type: 'contact',
        link: 'ContactLorvane',
        hint: 'Tap here to contact Lorvane customer service. Opens in a new browser.',
        fireAnalyticEventTag: 'OffsiteLink_ContactLorvaneClick',
      },
      {
        title: 'Manage payments',
        type: 'manage',
        link: settings.accountPage,
        hint: 'Tap here to manage payments. Opens in a new browser.',
        fireAnalyticEventTag: 'OffsiteLink_ManagePaymentsClick',
      },
    ],
  },
  {
    header: 'Privacy',
    data: [
      {
        title: 'Privacy statement',
        type: 'default',
        link: settings.privacy,
        hint: 'Opens in a new browser.',
        fireAnalyticEventTag: 'OffsiteLink_PrivacyStatementClick',
      },
      {
        title: 'Legal terms of use',
        type: 'default',
        link: settings.legalTerms,
        hint: 'Opens in a new browser.',
        fireAnalyticEventTag: 'OffsiteLink_LegalTermsClick',
      },
      {
        title: 'Your privacy choices',
        type: 'default',
        link: settings.privacyRequest,
        hint: 'Opens in a new browser.',
        fireAnalyticEventTag: 'OffsiteLink_PrivacyChoicesClick',
      },
      {
        title: 'Terms and conditions',
        type: 'default',
        link: settings.terms,
        hint: 'Opens in a new browser.',
        fireAnalyticEventTag: 'OffsiteLink_TermsConditionsClick',
      },
      {
        title: 'Accessibility',
        type: 'default',
        link: settings.accessibility,
        hint: 'Opens in a new browser.',
        fireAnalyticEventTag: 'OffsiteLink_AccessibilityClick',
      },
    ],
  },
];

/** The menu of the profile screen. */
export const PROFILE_MENU: readonly MenuRow[] = [
  { title: 'Your profile', link: 'YourProfile', fireAnalyticEventTag: 'profile_updateprofile' },
  {
    title: 'Explore Vantory Wellness Plans®',
    link: settings.accountPage,
    fireAnalyticEventTag: 'pet_explore_vwp',
  },
  {
    title: 'Manage payments',
    link: settings.accountPage,
    fireAnalyticEventTag: 'ManagePayments_Screen',
  },
  {
    title: 'Contact us',
    link: settings.contactPage,
    fireAnalyticEventTag: 'profile_contact_us_cta',
  },
  { title: 'Legal stuff', link: 'LegalStuff', fireAnalyticEventTag: 'profile_legal_stuff_cta' },
  { title: 'Settings', link: 'Settings', fireAnalyticEventTag: 'profile_settings' },
];

export const LEGAL_STUFF_MENU: readonly MenuRow[] = [
  {
    title: 'Terms and conditions',
    link: settings.terms,
    fireAnalyticEventTag: 'profile_terms_and_conditions_cta',
  },
  {
    title: 'Privacy',
    link: settings.privacy,
    fireAnalyticEventTag: 'profile_privacy_policy_cta',
  },
  { title: 'Accessibility', link: settings.accessibility },
  { title: 'Covid resources', link: settings.covidResources },
  { title: 'About Kestmoor', link: settings.parentSite },
];

/** The pages of one's own data, each with its icon. */
export const PERSONALINFO_MENU: readonly (MenuRow & { source: ImageSourcePropType })[] = [
  {
    source: IconAssets.ic_call,
    title: 'Contact',
    link: 'ContactInformation',
    fireAnalyticEventTag: 'ContactInfo_ScreenView',
  },
  {
    source: IconAssets.map,
    title: 'Shipping address',
    link: 'ShippingAddress',
    fireAnalyticEventTag: 'ShippingAddress_ScreenView',
  },
  {
    source: IconAssets.ic_locked_icon,
    title: 'Password',
    link: 'ChangePassword',
    fireAnalyticEventTag: 'PasswordSecurity_ScreenView',
  },
];
