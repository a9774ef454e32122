/** Addresses and names that belong to the deployment, not to the code. Web addresses begin with "https://". */
const site = 'https://www.lorvane.example';
const parentSite = 'https://www.kestmoor.example';
const accountPath = '/my-lorvane/my-account';

export const settings = {
  customerWebChat: 'https://chat.lorvane.example/?pointOfContact=app&businessUnit=hospitals',
  terms: `${site}/General/Terms`,
  /** The parent company's. */
  legalTerms: `${parentSite}/legal`,
  privacy: `${parentSite}/privacy`,
  privacyRequest: 'https://privacy.lorvane.example/request',
  publicSite: site,
  parentSite,
  contactPage: `${site}/about-lorvane/Contact-us`,
  visitPreparation: `${site}/visit-preparation`,
  handouts: `${site}/handouts`,
  healthResources: `${site}/health-resources`,
  covidResources: `${site}/General/Covid-resource-center`,
  accessibility: `${parentSite}/accessibility`,
  blog: `${site}/blog`,
  shop: 'https://shop.lorvane.example',
  wellnessPlans: `${site}/products/vantory-wellness-plan`,
  /** The client's account on the chain's site. */
  accountPage: `${site}${accountPath}`,
  /** The same page, for opening it signed in. */
  accountPath,
  supportNumber: '800-555-0142',
  headOffice: '1200 Harbor Avenue, Halbridge, WA 98600',
  contactEmails: {
    hospitalExperience: 'feedback@lorvane.example',
    planEnrollment: 'plan-enrollment@lorvane.example',
    planBilling: 'customer-service@lorvane.example',
    planQuestions: 'wellness-plans@lorvane.example',
    onlineOrders: 'home-delivery@lorvane.example',
    appSupport: 'app-support@lorvane.example',
    appSuggestions: 'digital-team@lorvane.example',
  },
  /** The government's page on travelling with pets. */
  petTravel: 'https://pet-travel.example/take-your-pet',
  social: {
    facebook: { app: 'fb://profile/lorvane', web: 'https://www.facebook.example/lorvane' },
    instagram: {
      app: 'instagram://user?username=lorvane',
      web: 'https://www.instagram.example/lorvane',
    },
    youtube: {
      app: 'youtube://www.youtube.example/lorvane',
      web: 'https://www.youtube.example/lorvane',
    },
  },
  /** The words follow, joined by "+". */
  webSearch: 'https://www.google.com/search?q=',
  /** The address or place follows. */
  mapPrefix: 'https://maps.google.com/?q=',
  /** Driving directions; the address follows. */
  directionsPrefix: 'https://maps.google.com/maps?daddr=',
  geocoding: process.env.EXPO_PUBLIC_GEOCODING_URL ?? 'http://localhost:4100/maps/geocode',
  rememberMeFile: 'rememberMe.txt',
  /** Sent with document downloads and with the requests that create an account. */
  documentAccessToken:
    process.env.EXPO_PUBLIC_DOCUMENT_ACCESS_TOKEN ?? '{3d9e0a71-58b2-4e6f-91c4-2f7a6b0d8e53}',
} as const;
