import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';

import { type AppEvent, type Payload, useAppEvent } from '@/common/events';

/** Two questions can be open above one another: only the one in front follows the events of practice. */
export function useQuestionEvent<E extends AppEvent>(
  event: E,
  handler: (...payload: Payload<E>) => void,
) {
  const navigation = use(NavigationContext);
  useAppEvent(event, (...payload) => {
    if (!navigation || navigation.isFocused()) handler(...payload);
  });
}
