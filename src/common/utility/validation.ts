import { Keyboard } from 'react-native';

import { showToast } from '../toast';

const passwordRules: [RegExp, string][] = [
  [/^.{8,}$/s, 'Password should have at least 8 characters.'],
  [/^.{0,32}$/s, 'Password can have at max 32 characters.'],
  [/[A-Z]/, 'Password should have at least 1 uppercase character.'],
  [/[a-z]/, 'Password should have at least 1 lowercase character.'],
  [/\d/, 'Password should have at least 1 number.'],
  [
    /[!@#$%^&*()\-_=+{};:,<.>]/,
    'Password should have at least one special character from !@#$%^&*()-_=+{};:,<.>',
  ],
];

/** Tells the student about the first rule that a new password breaks. */
export function validatePassword(password: string): boolean {
  const broken = passwordRules.find(([rule]) => !rule.test(password));
  if (!broken) return true;
  showToast(broken[1]);
  Keyboard.dismiss();
  return false;
}

/** Every separator must stand between two words: with it optional, a long text would take hours to check. */
const emailAddress = /^\w+([.\\-]\w+)*@\w+([.\\-]\w+)*\.\w{2,3}$/;

/** True when a field must be refused: it is empty, or not the e-mail address it should be. */
export function isValid(text: string | null | undefined, isEmail = false): boolean {
  const typed = text?.trim() ?? '';
  return !typed || (isEmail && !emailAddress.test(typed));
}

export const isValidUserName = (name: string): boolean => /^[\w@.-]+$/.test(name);
