import { CommonTexts } from '@/foundation/tables/texts/CommonTexts';

/** The two ways by which a code reaches a guest. */
export const channels = {
  phone: {
    SendType: 0,
    consent: CommonTexts.BY_SELECTING_SMS_TEXT_YOU_CONSENT,
    sentTo: CommonTexts.WE_JUST_TEXTED_IT_TO,
    sentAgain: CommonTexts.WE_TEXTED_IT_TO_YOU_AGAIN,
    verified: CommonTexts.VERIFY,
    instead: CommonTexts.TRY_EMAIL_INSTEAD,
    insteadHint: 'Tap to select email verification',
  },
  email: {
    SendType: 1,
    consent: CommonTexts.BY_SELECTING_EMAIL_YOU_CONSENT,
    sentTo: CommonTexts.WE_JUST_EMAILED_IT_TO,
    sentAgain: CommonTexts.EMAILED_YOU_AGAIN,
    verified: CommonTexts.VERIFIED,
    instead: CommonTexts.TRY_SMS_TEXT_INSTEAD,
    insteadHint: 'Tap to select Mobile number verification',
  },
} as const;

export type Channel = keyof typeof channels;
