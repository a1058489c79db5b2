import { device } from '@/platform/device';

import { runtime } from '../runtime';

/** Above, at or below zero, as the first version is newer, the same or older; NaN when one is no version. */
function compareVersions(version: string, other: string): number {
  if (![version, other].every((text) => /^\d+(\.\d+)*$/.test(text))) return NaN;
  const [parts, others] = [version.split('.'), other.split('.')];
  const differences = Array.from(
    { length: Math.max(parts.length, others.length) },
    (_, place) => Number(parts[place] ?? 0) - Number(others[place] ?? 0),
  );
  return differences.find(Boolean) ?? 0;
}

/** Whether the institute has ruled out this version of the app, or closed the app for a while. */
export function mustStop(
  config: Record<string, string | undefined>,
  version: string,
  platform: string,
): boolean {
  if (platform !== 'android' && platform !== 'ios') return false;
  const compare = (rule: 'above' | 'below' | 'exact') => {
    const limit = config[`${platform}_update_version_${rule}`] ?? '';
    return limit === '0' ? NaN : compareVersions(version, limit);
  };
  return (
    compare('above') > 0 ||
    compare('below') < 0 ||
    compare('exact') === 0 ||
    config[`${platform}_maintenance_mode`] === '1'
  );
}

export const isMaintenanceScreen = (): boolean =>
  runtime.config !== undefined && mustStop(runtime.config, device.info.appVersion, device.system);
