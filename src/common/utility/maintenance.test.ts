import { mustStop } from './maintenance';

test('the institute rules out versions, or closes the app', () => {
  const stops = (rules: Record<string, string>, version = '1.9.2', platform = 'android') =>
    mustStop(
      Object.fromEntries(
        Object.entries(rules).map(([rule, value]) => [`${platform}_${rule}`, value]),
      ),
      version,
      platform,
    );

  const stopped = [
    stops({ update_version_above: '1.9' }),
    stops({ update_version_above: '1.9.2' }, '1.10.0'),
    stops({ update_version_below: '2.0.0' }),
    stops({ update_version_below: '1.10' }),
    stops({ update_version_exact: '1.9.2.0' }),
    stops({ update_version_below: '0', maintenance_mode: '1' }),
    stops({ maintenance_mode: '1' }, 'nightly', 'ios'),
  ];
  const goesOn = [
    stops({}),
    stops({ update_version_above: '', update_version_below: '', update_version_exact: '' }),
    stops({ update_version_above: '0', maintenance_mode: '0' }),
    stops({ update_version_above: '1.9.2', update_version_below: '1.9.2' }),
    stops({ update_version_below: 'next', update_version_exact: 'v1.9.2' }),
    stops({ maintenance_mode: 'true' }),
    stops({ maintenance_mode: '1' }, '1.9.2', 'web'),
    mustStop({ ios_maintenance_mode: '1' }, '1.9.2', 'android'),
  ];
  expect(stopped).toEqual(stopped.map(() => true));
  expect(goesOn).toEqual(goesOn.map(() => false));
});
