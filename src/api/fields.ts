import { type Attachment, files } from '@/platform/files';

/** What a request says. Fields without a value are not sent. */
export type Fields = Record<string, unknown>;

const present = (fields: Fields) =>
  Object.entries(fields).filter(([, value]) => value !== undefined && value !== null);

const toText = (value: unknown) =>
  typeof value === 'object' ? JSON.stringify(value) : String(value);

export function toQuery(fields: Fields): string {
  const query = new URLSearchParams(present(fields).map(([name, value]) => [name, toText(value)]));
  return `?${query}`;
}

export const isFile = (value: unknown): value is Attachment =>
  typeof value === 'object' &&
  value !== null &&
  'uri' in value &&
  'type' in value &&
  'name' in value;

/**
 * One part for each field, in their order; `{ uri, type, name }` sends that file. A list under a name such as
 * `images[]` makes a part of each entry.
 */
export async function toForm(fields: Fields): Promise<FormData> {
  const form = new FormData();
  for (const [name, value] of present(fields))
    for (const part of name.endsWith('[]') && Array.isArray(value) ? value : [value])
      form.append(name, isFile(part) ? await files.attachment(part) : toText(part));
  return form;
}
