/*
 * Checks that the animation vanishes at its end and that only a new mount brings it back.
 */
import { act, render, screen } from '@testing-library/react-native';
import { LottieAnimations } from '@/components/assets/LottieAnimations';
import { LRVLottieAnimation } from './LRVLottieAnimation';

// A plain string as the component renders an element whose props can be read; nothing plays, so
// the test calls `onAnimationFinish` itself.
jest.mock('lottie-react-native', () => 'LottieView');

const { pet_dashboard_lottie: birthday, pet_details_lottie: other } = LottieAnimations;
const player = () => screen.UNSAFE_queryByType('LottieView' as never);

test('plays once, and again only when it is mounted anew', () => {
  const { unmount } = render(<LRVLottieAnimation source={birthday} />);
  act(() => player()!.props.onAnimationFinish());
  expect(player()).toBeNull();
  // Another source is no new mount: the finished state stays.
  screen.rerender(<LRVLottieAnimation source={other} />);
  expect(player()).toBeNull();
  unmount();
  render(<LRVLottieAnimation source={birthday} />);
  expect(player()).not.toBeNull();
});
