import { screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { newStore } from '@/store';
import { Auth } from '@/store/auth';
import { render } from '@/testing/render';

import { ContactUs } from './ContactUs';

test.each([
  ['all', { person: 'Maya', email: 'a@b.example', phone: '+61 2' }, 4, ['a@b.example', '+61 2']],
  ['no mail', { person: 'Maya', email: '', phone: '+61 2' }, 3, ['+61 2']],
  ['nothing', undefined, 1, []],
])('the institute tells %s of its contacts', (_, contact_info, rows, links) => {
  const store = newStore();
  store.dispatch(Auth.actions.updateInstituteInfo({ name: 'Bright Academy', contact_info }));
  render(
    <Provider store={store}>
      <ContactUs />
    </Provider>,
  );
  const labels = ['Institute Name', 'Contact Person', 'Email', 'Phone'];
  expect(labels.filter((label) => screen.queryByText(label))).toHaveLength(rows);
  expect(screen.queryAllByRole('link')).toHaveLength(links.length);
  for (const link of links) expect(screen.getByRole('link', { name: link })).toBeVisible();
});
