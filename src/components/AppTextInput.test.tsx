import { fireEvent, screen } from '@testing-library/react-native';

import { render } from '@/testing/render';

import { AppTextInput } from './AppTextInput';

test('a password shows and hides at a tap', () => {
  render(<AppTextInput text="Password" placeHolder="enter your Password" secureTextEntry />);
  const field = screen.getByPlaceholderText('Enter Your Password');
  expect(field).toHaveProp('secureTextEntry', true);

  fireEvent.press(screen.getByText('SHOW'));
  expect(field).toHaveProp('secureTextEntry', false);
  fireEvent.press(screen.getByText('HIDE'));
  expect(field).toHaveProp('secureTextEntry', true);
});
