import { describeType, questionTypes, type SectionDetail, type SectionIndex } from './taskTypes';

type SectionRoute = { screen: 'SectionScreen'; props: { index: SectionIndex } };
type TaskRoute = SectionDetail & {
  screen: 'QuestionListScreen';
  /** The student speaks in this type: it opens only with a microphone. */
  isPermissionCheck?: true;
};
export type NotificationRoute = SectionRoute | TaskRoute;

const toSection = (index: SectionIndex): SectionRoute => ({
  screen: 'SectionScreen',
  props: { index },
});

/** What a push notification opens, by its code. */
export const notificationTypes: Readonly<Record<string, NotificationRoute | undefined>> = {
  1: toSection(0),
  2: toSection(1),
  3: toSection(2),
  4: toSection(3),
  ...Object.fromEntries(
    questionTypes.map((row) => [
      row.notification,
      Object.assign(
        describeType(row),
        { screen: 'QuestionListScreen' as const },
        row.activeIndex === 0 && { isPermissionCheck: true as const },
      ),
    ]),
  ),
};
