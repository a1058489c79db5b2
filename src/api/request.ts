import { APPConfig } from '@/common/appConfig';
import { Emitter, emitEvents } from '@/common/events';
import { Loader } from '@/common/facades';
import { runtime, watchStudent } from '@/common/runtime';
import { telemetry } from '@/platform/telemetry';

import { crashRecord } from './crashRecord';
import { type Fields, toForm, toQuery } from './fields';
import { reply } from './reply';

/** What every request settles with. Without a usable answer it is 500, "Something went to wrong!". */
export type APICallResult = { statusCode: number; data: object | string };

type Outcome = APICallResult & {
  /** The server's own; absent when no answer came. */
  status?: number;
  /** Why the request failed. */
  code?: 'ERR_BAD_REQUEST' | 'ERR_BAD_RESPONSE' | 'ERR_NETWORK' | 'ECONNABORTED';
};

/** The code of an answer that ends the session. */
export const SIGNED_IN_ELSEWHERE = 5;
const TIME_OUT = 120_000;
const noAnswer = { statusCode: 500, data: 'Something went to wrong!' };

/**
 * Sends a request and never fails: look at the result. The path is one of `EndPoints`, and gets the student's
 * credentials unless you bring headers of your own; or the full address of another service, which gets none.
 */
export async function APICall(
  method: string,
  parameters: Fields | FormData | null,
  path: string | null = null,
  headers: Record<string, string> | null = null,
  multipart = false,
  withExamForm = true,
): Promise<APICallResult> {
  const verb = method.toLowerCase();
  const toBackEnd = !/^(https?:)?\//i.test(path ?? '');
  const address = toBackEnd ? `${APPConfig.URL}/${path ?? ''}` : `${path}`;
  const fields = toBackEnd && !headers ? withCredentials(parameters, withExamForm) : parameters;
  const allHeaders = headersFor(headers, toBackEnd);
  const hasLeft = watchStudent();

  const { status, code, ...result } = await inTime(async (signal) => {
    const query = verb === 'get' && fields && !(fields instanceof FormData) ? toQuery(fields) : '';
    const body = query ? undefined : await toBody(fields, multipart);
    // Only fetch knows the boundary between the parts of a form.
    if (typeof body !== 'string') allHeaders.delete('Content-Type');
    const init = { method: verb.toUpperCase(), headers: allHeaders, body, signal };
    return fetch(address + query, init);
  });

  if (status === 401) Loader.isLoading(false);
  else if (code)
    telemetry.error(new Error(crashRecord({ url: path, method: verb, fields, status, code })));
  const sessionEnded = status === 401 || (!code && reply(result.data).code === SIGNED_IN_ELSEWHERE);
  // Neither another service nor a late answer to the student before may sign out the one who is here now.
  if (sessionEnded && toBackEnd && !hasLeft()) Emitter.emit(emitEvents.logout);
  return result;
}

/** They come last, and win over fields of the same names. */
function withCredentials(fields: Fields | FormData | null, withExamForm: boolean) {
  const { access_token, pte_mode } = runtime.userData ?? {};
  if (!access_token) return fields;
  const credentials = { access_token, ...(withExamForm && { is_pte_core: pte_mode }) };
  if (!(fields instanceof FormData)) return { ...fields, ...credentials };
  for (const [name, value] of Object.entries(credentials)) fields.set(name, `${value}`);
  return fields;
}

function headersFor(given: Record<string, string> | null, toBackEnd: boolean): Headers {
  const headers = new Headers({ Accept: 'application/json', 'Content-Type': 'application/json' });
  for (const [name, value] of Object.entries(given ?? {})) headers.set(name, value);
  const bearer = runtime.isLogin && runtime.userData?.authToken;
  if (toBackEnd && bearer) headers.set('Authorization', `Bearer ${bearer}`);
  return headers;
}

async function toBody(fields: Fields | FormData | null, multipart: boolean) {
  if (!fields || fields instanceof FormData) return fields;
  return multipart ? toForm(fields) : JSON.stringify(fields);
}

async function inTime(send: (signal: AbortSignal) => Promise<Response>): Promise<Outcome> {
  const patience = new AbortController();
  const clock = setTimeout(() => patience.abort(), TIME_OUT);
  try {
    const answer = await send(patience.signal);
    return judge(answer.status, parse(await answer.text()));
  } catch {
    return { ...noAnswer, code: patience.signal.aborted ? 'ECONNABORTED' : 'ERR_NETWORK' };
  } finally {
    clearTimeout(clock);
  }
}

/** Anything but an object or a list stays text. */
function parse(body: string): object | string {
  try {
    const data: unknown = JSON.parse(body);
    return typeof data === 'object' && data !== null ? data : body;
  } catch {
    return body;
  }
}

function judge(status: number, data: object | string): Outcome {
  if (status < 200 || status > 299)
    return {
      statusCode: status,
      data,
      status,
      code: status < 500 ? 'ERR_BAD_REQUEST' : 'ERR_BAD_RESPONSE',
    };
  if (typeof data === 'string') return { ...noAnswer, status, code: 'ERR_BAD_RESPONSE' };
  return { statusCode: status, data, status };
}
