import { sharpest } from './sharpest.web';

test('a picture that the store has frozen can still be drawn', () => {
  const frozen = Object.freeze({ uri: '/icons/paw.png', width: 20 });
  expect(sharpest(frozen)).toEqual({ uri: '/icons/paw@3x.png', width: 20 });
});
