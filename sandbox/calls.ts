import {
  mockTestEndPoint,
  type MockTestKind,
  type MockTestOperation,
} from '../src/api/mockTestEndPoints.ts';
import { type Answer, failure } from './answers.ts';
import type { Read, Reader } from './fields.ts';
import type { SandboxRequest } from './requests.ts';
import { type State, type Student, studentOf } from './state.ts';

type Wanted = Record<string, Reader<unknown>>;
type Given<W extends Wanted> = { [Name in keyof W]: Read<W[Name]> };
type Reply = Answer | Promise<Answer>;

/** One operation of the back-end. */
export type Call = (request: SandboxRequest, state: State) => Reply;
/** The operations of an area, by path. */
export type Calls = Record<string, Call>;

/** A call that arrives in another way, or without a field that it needs, is refused and named. */
function readFields<W extends Wanted>(
  wanted: W,
  way: SandboxRequest['sent'],
  { path, sent, fields }: SandboxRequest,
): Given<W> | string {
  if (sent !== way) return `${path} wants its fields as ${way}, not as ${sent}`;
  const given: Record<string, unknown> = {};
  for (const [name, read] of Object.entries(wanted))
    try {
      given[name] = read(fields[name]);
    } catch {
      return `${path} needs the field ${name}`;
    }
  return given as Given<W>;
}

function refuse(msg: string): Answer {
  console.warn(`Sandbox: ${msg}`);
  return failure(msg);
}

const whileSignedIn =
  (way: SandboxRequest['sent']) =>
  <W extends Wanted>(
    wanted: W,
    answer: (fields: Given<W>, student: Student, state: State) => Reply,
  ): Call =>
  (request, state) => {
    const student = studentOf(request, state);
    if (student === undefined) return { ...failure('Please sign in'), status: 401 };
    if (student === 'elsewhere') return failure('Signed in on another device', 5);
    const fields = readFields(wanted, way, request);
    return typeof fields === 'string' ? refuse(fields) : answer(fields, student, state);
  };

/*
 * How a call arrives, the fields that it needs, and its answer:
 * `json({ word: text }, ({ word }, student, state) => success(...))`.
 */
export const query = whileSignedIn('query');
export const json = whileSignedIn('json');
export const form = whileSignedIn('form');

/** For the calls before anybody is signed in. */
export const signedOutJson =
  <W extends Wanted>(wanted: W, answer: (fields: Given<W>, state: State) => Reply): Call =>
  (request, state) => {
    const fields = readFields(wanted, 'json', request);
    return typeof fields === 'string' ? refuse(fields) : answer(fields, state);
  };

/**
 * An operation of mock tests, under the paths of both exam forms; the student's `pte_mode` tells them apart:
 * `{ ...mockTestCall('full', 'load', json(...)), ...mockTestCall('full', 'submitAnswer', form(...)) }`.
 */
export const mockTestCall = <Kind extends MockTestKind>(
  kind: Kind,
  operation: MockTestOperation<Kind>,
  call: Call,
): Calls => ({
  [mockTestEndPoint(kind, operation, 0)]: call,
  [mockTestEndPoint(kind, operation, 1)]: call,
});
