import { fireEvent, screen } from '@testing-library/react-native';

import { render } from '@/testing/render';

import { ErrorText } from './ErrorText';

test('each error opens its own explanation, and a gap can be hit beside it, too', () => {
  const explain = (errorType: string) => ({ errorType, tooltip: '', suggestion: '' });
  render(
    <ErrorText
      markup="A <wrong>kat</wrong> sat<wrong>  </wrong>down <wrong>teh</wrong>"
      tooltips={[explain('Spelling'), explain('Punctuation')]}
    />,
  );
  // The text lies under the sheet once that is open.
  const tap = (text: string) =>
    fireEvent.press(screen.getByText(text, { includeHiddenElements: true }));

  tap('kat');
  expect(screen.getByText('Text: kat')).toBeTruthy();
  expect(screen.getByText('Spelling')).toBeTruthy();

  tap('at');
  expect(screen.getByText('Text: whitespace')).toBeTruthy();
  expect(screen.getByText('Punctuation')).toBeTruthy();

  tap('teh');
  expect(screen.getByText('Text: teh')).toBeTruthy();
  expect(screen.queryByText('Punctuation')).toBeNull();
});
