/*
 * Holds the texts, pictures and analytics tags of the onboarding slides in the order in which they
 * are shown.
 */
import { IconAssets } from '@/components/assets';
import type { AnalyticsTag } from '@/foundation/tables/tags';

export interface SlideRecord {
  image: number;
  /**
   * Missing on the last slide, where the announcement falls back to the description.
   */
  heading?: string;
  description: string;
  /**
   * Sent when the slide becomes current, and used as the React key, so no two slides may share it.
   */
  viewTag: AnalyticsTag;
  /** The last slide can't be skipped. */
  skipTag?: AnalyticsTag;
}

/**
 * The length sets the number of pages and dots, and whichever entry stands last gets the Agreement
 * below its text; the consent slide therefore has to stay at the end.
 */
export const slides: SlideRecord[] = [
  {
    image: IconAssets.onBoarding_s1,
    heading: 'Stay on top of your pet’s health records',
    description: 'You can easily view medications, vaccinations, invoices, and more.',
    viewTag: 'Onboarding_Screen1View',
    skipTag: 'Onboarding_Screen1Skip',
  },
  {
    image: IconAssets.onBoarding_s2,
    heading: 'Update your personal info',
    description: 'Make changes to your phone number, email address, shipping address, etc.',
    viewTag: 'Onboarding_Screen2View',
    skipTag: 'Onboarding_Screen2Skip',
  },
  {
    image: IconAssets.onBoarding_s3,
    heading: 'Schedule and manage appointments',
    description:
      'Find nearby locations, make appointments for your pet, and make changes if you need to.',
    viewTag: 'Onboarding_Screen3View',
    skipTag: 'Onboarding_Screen3Skip',
  },
  {
    image: IconAssets.onBoarding_s4,
    heading: 'Get reminders about upcoming care',
    description: 'We’ll let you know when your pet’s due for an appointment or medication refill.',
    viewTag: 'Onboarding_Screen4View',
    skipTag: 'Onboarding_Screen4Skip',
  },
  {
    image: IconAssets.onBoarding_s5,
    description: 'By continuing to use the Lorvane\nmobile app, you agree to Lorvane’s:',
    viewTag: 'Onboarding_Screen5View',
  },
];
