/*
 * Checks the retries with fake timers: one millisecond before each pause ends the failed image is
 * still there, and after 2000 and then 4000 milliseconds another has taken its place.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { Picture } from './Picture.web';

test('a picture that could not be fetched is asked for again, and later again', () => {
  jest.useFakeTimers();
  const getImage = () => screen.UNSAFE_getByType(Image);
  render(<Picture source={{ uri: 'a' }} />);
  for (const pause of [2000, 4000]) {
    const failed = getImage();
    act(() => failed.props.onError());
    act(() => jest.advanceTimersByTime(pause - 1));
    expect(getImage()).toBe(failed);
    act(() => jest.advanceTimersByTime(1));
    expect(getImage()).not.toBe(failed);
  }
});
