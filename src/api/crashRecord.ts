import { runtime } from '@/common/runtime';
import { withoutSecrets } from '@/common/secrets';

type FailedRequest = {
  /** As the caller gave it. */
  url: string | null;
  method: string;
  fields: Record<string, unknown> | FormData | null;
  /** Absent when no answer came. */
  status?: number;
  code: string;
};

/** What crash reporting learns of a failed request: nothing that would let anybody in. */
export function crashRecord({ url, method, fields, status, code }: FailedRequest): string {
  const sent = fields instanceof FormData ? Object.fromEntries(fields.entries()) : fields;
  const payload = sent ? JSON.stringify(withoutSecrets(sent)) : '';
  const userId = runtime.userData?.student_id ?? '';
  return JSON.stringify({ url, method, payload, status, userId, code });
}
