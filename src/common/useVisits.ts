import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

/** How often the student has come to this screen: 1 when it opens, 2 when another one above it has gone. */
export function useVisits(): number {
  const isFocused = useIsFocused();
  const [seen, setSeen] = useState({ isFocused, visits: 1 });
  if (seen.isFocused !== isFocused)
    setSeen({ isFocused, visits: seen.visits + (isFocused ? 1 : 0) });
  return seen.visits;
}
