import type { Sandbox } from './sandbox.ts';

const institute = { whitelabel_id: 7 };
type Fields = Record<string, unknown>;

/** A phone without a screen: it speaks to the sandbox as the app does. */
export function phone({ url }: Sandbox) {
  let tokens = { access_token: '', authToken: '' };
  const send = async (path: string, init: RequestInit) => {
    const headers = { ...init.headers, authorization: `Bearer ${tokens.authToken}` };
    const answer = await fetch(`${url}/${path}`, { ...init, headers });
    return { status: answer.status, ...(await answer.json()) };
  };
  const signedIn = (fields: Fields) => ({
    ...fields,
    ...(tokens.access_token && { access_token: tokens.access_token, is_pte_core: 0 }),
  });
  const json = (path: string, fields: Fields = {}) =>
    send(path, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(signedIn(fields)),
    });

  return {
    json,
    form: (path: string, fields: Fields) => {
      const body = new FormData();
      for (const [name, value] of Object.entries<unknown>(signedIn(fields)))
        if (value instanceof Blob) body.append(name, value, 'photo.jpeg');
        else body.append(name, `${value}`);
      return send(path, { method: 'POST', body });
    },
    query: (path: string) => send(`${path}?${new URLSearchParams(signedIn({}) as {})}`, {}),
    async signIn(username: string) {
      const answer = await json('whitelabel/login', {
        ...institute,
        username,
        password: 'practice',
      });
      if (answer.code === 0) tokens = answer.data;
      return answer;
    },
  };
}
