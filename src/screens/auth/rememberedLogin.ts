import { Storage } from '@/common/storage';

export type Login = { userName: string; password: string; isRemembered: boolean };

/** The login as the student last sent it, if "Remember Me" was ticked. */
export async function readRememberedLogin(): Promise<Login | undefined> {
  if (!(await Storage.getRemember())?.checked) return undefined;
  const { email, pass } = (await Storage.getMail()) ?? { email: '', pass: '' };
  return { userName: email, password: pass, isRemembered: true };
}

/** Without the tick, what was remembered is forgotten. */
export function rememberLogin({ userName, password, isRemembered }: Login) {
  void Storage.storeRemember({ checked: isRemembered || '' }, isRemembered);
  void Storage.storeMail({ email: userName, pass: password }, isRemembered);
}
