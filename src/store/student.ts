import type { UserData } from '@/api/records';
import { runtime } from '@/common/runtime';

import { useAppSelector } from '.';

/** Something of the signed-in student. What the back-end has not sent yet is as the phone remembers it. */
export const useStudent = <T>(select: (student: Partial<UserData>) => T): T =>
  useAppSelector(({ Auth }) => select({ ...runtime.userData, ...Auth.user }));
