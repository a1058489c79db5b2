import { fireEvent, screen } from '@testing-library/react-native';
import { type ComponentRef, createRef } from 'react';
import type { TextInput } from 'react-native';

import { render } from '@/testing/render';

import { AppSearchBar } from './AppSearchBar';

test('tells each text, and can be cleared while there is one', () => {
  const heard: string[] = [];
  const field = createRef<ComponentRef<typeof TextInput>>();
  render(
    <AppSearchBar ref={field} placeholder="Search" onChangeText={(text) => heard.push(text)} />,
  );
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Search'), text);
  const clear = () => screen.queryByRole('button', { name: 'Clear' });
  expect(field.current).toHaveProperty('focus');

  expect(clear()).toBeNull();
  type('a');
  type('ab');
  fireEvent.press(clear()!);
  expect(screen.getByLabelText('Search')).toHaveProp('value', '');
  expect(clear()).toBeNull();
  type('c');
  type('');
  expect(clear()).toBeNull();
  expect(heard).toEqual(['a', 'ab', '', 'c', '']);
});
