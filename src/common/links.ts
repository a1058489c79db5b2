import { Linking } from 'react-native';

/** What a link from outside may lead to: a web page, a mail or a call. */
export const mayOpen = (link: string): boolean =>
  /^(https?:\/\/|mailto:|tel:)\S/i.test(link.trim());

/** Opens a link that the institute has written. Any other than those above does nothing. */
export async function openLink(link: string): Promise<void> {
  if (!mayOpen(link)) return;
  const address = link.trim();
  // iPhones dial no number with blanks in it.
  const dialled = /^tel:/i.test(address) ? address.replaceAll(/\s/g, '') : address;
  await Linking.openURL(dialled).catch(() => {}); // no app for it on this phone
}
