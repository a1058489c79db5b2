/** What an institute can say to the installed apps: nothing is set. */
export const newRemoteConfig = () => ({
  android_update_version_above: '',
  android_update_version_below: '',
  android_update_version_exact: '',
  android_maintenance_mode: '0',
  android_maintenance_msg: 'We are back at 10 am.',
  update_android_msg: 'Please update to go on practising.',
  ios_update_version_above: '',
  ios_update_version_below: '',
  ios_update_version_exact: '',
  ios_maintenance_mode: '0',
  ios_maintenance_msg: 'We are back at 10 am.',
  update_ios_msg: 'Please update to go on practising.',
});
