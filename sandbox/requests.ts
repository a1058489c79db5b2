import type { HonoRequest } from 'hono';

/** What arrived, for tests to read: `sandbox.requests.filter(({ path }) => path === 'user')`. */
export interface SandboxRequest {
  method: string;
  /** As in the app's table of endpoints, without a slash in front. */
  path: string;
  sent: 'query' | 'json' | 'form';
  /** In the order in which they were sent. Numbers and booleans of a form are texts, its files are `File`s. */
  fields: Record<string, unknown>;
  /** What follows "Bearer " in the header. */
  bearer?: string;
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** A name that comes twice gives a list. */
function collect(form: FormData): Record<string, unknown> {
  const names = [...new Set(form.keys())];
  return Object.fromEntries(
    names.map((name) => {
      const values = form.getAll(name);
      return [name, values.length > 1 ? values : values[0]];
    }),
  );
}

export async function readRequest(request: HonoRequest): Promise<SandboxRequest> {
  const common = {
    method: request.method,
    path: request.path.slice(1),
    bearer: request.header('authorization')?.replace(/^Bearer /, ''),
  };
  if (request.method === 'GET') return { ...common, sent: 'query', fields: request.query() };
  if (request.header('content-type')?.startsWith('multipart/form-data'))
    return { ...common, sent: 'form', fields: collect(await request.formData()) };
  const body: unknown = await request.json().catch(() => undefined);
  return { ...common, sent: 'json', fields: isRecord(body) ? body : {} };
}
