import { Platform } from 'react-native';

import { text } from '@/localisation';
import { device } from '@/platform/device';
import { network } from '@/platform/network';
import { telemetry } from '@/platform/telemetry';

import { runtime } from '../runtime';
import { showToast } from '../toast';

const SECOND = 1000;

/** Asks the phone afresh; a phone that cannot tell counts as offline. */
export async function getNetworkStatus(): Promise<boolean> {
  try {
    runtime.isConnected = await network.isOnline();
    return runtime.isConnected;
  } catch {
    return false;
  }
}

/** For all that needs the back-end: `if (!(await requireOnline())) return;` tells an offline student why. */
export async function requireOnline(): Promise<boolean> {
  const online = await getNetworkStatus();
  if (!online) showToast(text('VEXA_16'));
  return online;
}

/** Tells the student that something did not come: for want of a connection, or for reasons nobody can help. */
export async function tellFailure(): Promise<void> {
  if (await requireOnline()) showToast(text('VEXA_570'));
}

/** What goes with every practice answer, in this order. */
export async function getDeviceInfo() {
  const { info } = device;
  return {
    platform: Platform.OS,
    OSVersion: info.osVersion,
    brand: info.brand,
    buildNumber: info.buildNumber,
    buildVersion: info.appVersion,
    hasNotch: info.hasNotch,
    appDownloadFrom: await device.installer(),
    manufacturer: info.manufacturer,
  };
}

/** Android's recogniser beeps at each start: that must not be heard in a recording. */
export const soundOff = (mute = true): Promise<void> => device.hushNotifications(mute);

export async function setTimeoutMethod(milliseconds = 1500): Promise<true> {
  await new Promise((resolve) => setTimeout(resolve, milliseconds));
  return true;
}

/**
 * For work that may go on alone: gives nothing when it takes longer. Time in which the phone lets the app sleep does
 * not count, as nothing arrives then.
 */
export async function waitAtMost<T>(
  milliseconds: number,
  work: Promise<T>,
): Promise<T | undefined> {
  let clock: ReturnType<typeof setInterval> | undefined;
  const tooLong = new Promise<undefined>((resolve) => {
    let left = milliseconds;
    const tick = () => (left -= SECOND) <= 0 && resolve(undefined);
    clock = setInterval(tick, Math.min(SECOND, milliseconds)); // on waking, it has missed all ticks but one
  });
  return Promise.race([work, tooLong]).finally(() => clearInterval(clock));
}

/** Tells the student to speak. Recording may begin when it is done: at once on Android. */
export async function playBeep(): Promise<void> {
  runtime.beepSound?.play();
  if (Platform.OS !== 'android') await setTimeoutMethod(500);
}

export const analyticsScreen = (name: string): void => telemetry.event(name);
