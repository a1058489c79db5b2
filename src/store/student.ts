import { runtime } from '@/common/runtime';
import type { UserData } from '@/common/student';

import { type RootState, useAppSelector } from '.';

/** The signed-in student. What the back-end has not sent yet is as the phone remembers it. */
export const studentOf = ({ Auth }: RootState): Partial<UserData> => ({
  ...runtime.userData,
  ...Auth.user,
});

/** Something of the signed-in student. */
export const useStudent = <T>(select: (student: Partial<UserData>) => T): T =>
  useAppSelector((state) => select(studentOf(state)));
