import { act, screen } from '@testing-library/react-native';
import { ActivityIndicator, Image } from 'react-native';

import { render } from '@/testing/render';

import { AppLoadingImage } from './AppLoadingImage';

const placeholder = { uri: 'placeholder' };
const photo = (url?: string | null) => <AppLoadingImage url={url} placeholderImg={placeholder} />;
const shown = () => screen.UNSAFE_getByType(Image).props.source;
const isLoading = () => screen.UNSAFE_queryAllByType(ActivityIndicator).length > 0;

test.each([undefined, null, ''])(
  'without an address (%p) it shows the placeholder at once',
  (url) => {
    render(photo(url));
    expect(shown()).toBe(placeholder);
    expect(isLoading()).toBe(false);
  },
);

test('shows the placeholder after a failure, and tries the next address', () => {
  const { rerender } = render(photo('http://one'));
  expect(isLoading()).toBe(true);
  act(() => screen.UNSAFE_getByType(Image).props.onError());
  expect(shown()).toBe(placeholder);
  expect(isLoading()).toBe(false);

  rerender(photo('http://two'));
  expect(shown()).toEqual({ uri: 'http://two' });
  expect(isLoading()).toBe(true);
  act(() => screen.UNSAFE_getByType(Image).props.onLoad());
  expect(isLoading()).toBe(false);
});
