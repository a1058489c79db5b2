import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { InstituteInfo, InstituteSettings, UserData } from '@/common/student';

export type AuthState = {
  /** The signed-in student as the screens see it. */
  user: Partial<UserData> | null;
  /** Stays after signing out: the sign-in screens show its name and logo. */
  instituteInfo: Partial<InstituteInfo & { settings: InstituteSettings }> | null;
};

const initialState: AuthState = { user: null, instituteInfo: null };

export const Auth = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    updateUserData(state, { payload }: PayloadAction<NonNullable<AuthState['user']>>) {
      state.user = { ...state.user, ...payload };
    },
    updateInstituteInfo(
      state,
      { payload }: PayloadAction<NonNullable<AuthState['instituteInfo']>>,
    ) {
      state.instituteInfo = { ...state.instituteInfo, ...payload };
    },
    clearData(state) {
      state.user = null;
    },
  },
});
