/*
 * Checks by examples which links open a page and what they hand to it. `ResetPassword` is looked
 * for before `ClientID`, capitals count, and a scheme before `://` is ignored.
 */
import { readDeepLink } from './readDeepLink';

test.each([
  ['lorvane://ResetPassword?token=a%2Bb&c=d', 'ResetPassword', { token: 'a%2Bb&c=d' }],
  ['https://www.lorvane.example/ResetPassword', 'ResetPassword', {}],
  ['lorvane://ClientID?accountNumber=LRV7Q2X', 'SignUpForMyLorvane', { clientID: 'LRV7Q2X' }],
  ['lorvane://ClientID/ResetPassword?token=x', 'ResetPassword', { token: 'x' }],
  ['lorvane://clientid?accountNumber=LRV7Q2X', undefined, undefined],
  ['ResetPassword://home', undefined, undefined],
  ['', undefined, undefined],
])('%s opens %s', (link, route, params) => {
  const target = readDeepLink(link);
  expect(target?.route).toBe(route);
  // `toEqual` skips undefined properties, so `{}` also matches the `{ token: undefined }` of a
  // link without a token.
  expect(target?.params).toEqual(params);
});
