import { fireEvent, screen } from '@testing-library/react-native';

import { render } from '@/testing/render';

import { OTPTextView } from './OTPTextView';

test.each([
  ['', '1', '1'],
  ['123', '12', '12'], // backspace
  ['123456', '1234567', '123456'], // a key too many
  ['', 'A1 B2\nC3', 'A1B2C3'], // a code as a message shows it
  ['12', '12987654', '987654'], // pasted behind what was typed
])('with "%s" in the boxes, "%s" becomes "%s"', (before, typed, after) => {
  const hear = jest.fn();
  render(<OTPTextView inputCount={6} defaultValue={before} handleTextChange={hear} />);
  fireEvent.changeText(screen.getByLabelText('Enter OTP'), typed);

  expect(screen.getByLabelText('Enter OTP')).toHaveProp('value', after);
  expect(hear.mock.calls).toEqual(before === after ? [] : [[after]]);
  for (const character of after) screen.getByText(character);
});
