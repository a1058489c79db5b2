import { useText } from '@/localisation';
import { useAppSelector } from '@/store';

export const useIsOwnScore = (studentId: number | undefined): boolean =>
  useAppSelector(({ Auth }) => studentId !== undefined && Auth.user?.student_id === studentId);

/** "Your Response", or "User's Response" above the answer of another student. */
export function useResponseTitle(studentId: number | undefined): string {
  const t = useText();
  return t(useIsOwnScore(studentId) ? 'VEXA_141' : 'VEXA_330');
}
