/*
 * Tests the picture table and the component that reads it, through the props that reach the Image
 * in the end.
 */
import { render } from '@testing-library/react-native';
import { Image, StyleSheet, Text } from 'react-native';
import { scaleAmount } from '#/ui-kit/config';
import { ImgLoader } from './ImgLoader';
import { pictures } from './pictures';

/**
 * The style arrives as an array, so it is flattened to read the size that wins.
 */
const show = async (picture: React.ReactElement) => {
  const view = await render(picture);
  const { source, style } = view.UNSAFE_getByType(Image).props;
  const { width, height } = StyleSheet.flatten(style);
  return { view, source, width, height };
};

// The name is compared along with the source, so a failure says which picture it was.
test('every picture of the table can be read', () => {
  for (const [name, { source }] of Object.entries(pictures)) {
    expect([name, source()]).toEqual([name, expect.anything()]);
  }
});

// Zeros have to act like a missing size, not like a size of nothing.
test.each([
  ['its design size, scaled', {}, 220 * scaleAmount, 264 * scaleAmount],
  [
    'its design size when the caller gives zeros',
    { width: 0, height: 0 },
    220 * scaleAmount,
    264 * scaleAmount,
  ],
  ['the size that the caller gives, unscaled', { width: 40, height: 50 }, 40, 50],
])('a picture has %s', async (_, props, width, height) => {
  expect(await show(<ImgLoader source="step4" {...props} />)).toMatchObject({ width, height });
});

// Every object inherits a constructor, so this name also shows that only the table's own keys are
// found.
test('an unknown name leaves an empty box of the given size', async () => {
  const box = await show(<ImgLoader source="constructor" width={40} height={40} />);
  expect(box).toMatchObject({ source: undefined, width: 40, height: 40 });
});

// Set 90 is not in the table, so the picture of set 1 stands in for it.
test('only set banners hold content, and a missing one shows the first', async () => {
  const content = <Text>Set</Text>;
  const banner = await show(<ImgLoader source="base_vocab_set_90">{content}</ImgLoader>);
  expect(banner.source).toEqual(pictures.base_vocab_set_1!.source());
  expect(banner.view.queryByText('Set')).toBeTruthy();
  const plain = await show(<ImgLoader source="tab_bar">{content}</ImgLoader>);
  expect(plain.view.queryByText('Set')).toBeNull();
});
