import { type AppEvent, type Payload, useAppEvent } from '@/common/events';
import { useInFront } from '@/common/navigation';

/** Two questions can be open above one another: only the one in front follows the events of practice. */
export function useQuestionEvent<E extends AppEvent>(
  event: E,
  handler: (...payload: Payload<E>) => void,
) {
  const isInFront = useInFront();
  useAppEvent(event, (...payload) => {
    if (isInFront()) handler(...payload);
  });
}
