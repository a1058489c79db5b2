import { isRefusal } from '@/platform/refusals';

const OFFLINE =
  'Your phone needs an internet connection to understand you. Please connect it, and answer again.';
const REFUSAL =
  'Your phone does not turn your speech into text. Connect it to the internet, allow speech recognition in its settings, and have English installed for it.';

/** What a student can do when nothing is understood. Most errors of a recogniser are only pauses. */
export function speechAdvice(code: string): string | undefined {
  if (isRefusal(code)) return REFUSAL;
  return code === 'network' ? OFFLINE : undefined;
}
