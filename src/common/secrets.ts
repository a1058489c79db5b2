const secret = /token|passw|^(pass|otp|deployment_key|player_id)$/i;

/** A copy without its tokens, passwords and codes, at any depth: for logs and crash reports. */
export function withoutSecrets(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withoutSecrets);
  if (typeof value !== 'object' || value === null) return value;
  const harmless = Object.entries(value).filter(([name]) => !secret.test(name));
  return Object.fromEntries(harmless.map(([name, field]) => [name, withoutSecrets(field)]));
}
