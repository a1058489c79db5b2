/** What the recogniser tells. */
export type SpeechEvents = {
  onSpeechStart: undefined;
  onSpeechPartialResults: string;
  onSpeechResults: string;
  onSpeechEnd: unknown;
  onSpeechError: string;
};
type Handler = (payload?: never) => void;

/** Carries the recogniser's events from the root of the app to the question on screen. */
export const EventEmitter = {
  events: new Map<keyof SpeechEvents, readonly Handler[]>(),

  dispatch<E extends keyof SpeechEvents>(name: E, payload?: SpeechEvents[E]) {
    this.events.get(name)?.forEach((handler) => handler(payload as never));
  },
  subscribe<E extends keyof SpeechEvents>(name: E, handler: (payload: SpeechEvents[E]) => void) {
    this.events.set(name, [...(this.events.get(name) ?? []), handler as Handler]);
  },
  /** Takes the name with all its handlers, whoever subscribed them. */
  unsubscribe(name: keyof SpeechEvents) {
    this.events.delete(name);
  },
};
