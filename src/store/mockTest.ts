import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { MockTestData, MockTestListItem } from '@/api/records/mocktest';

import { merge } from './merge';

export type MockTestState = {
  mockTestData: MockTestData | null;
  currentMockTest: MockTestListItem | null;
  /** False while the mock-test screens serve a sectional test. */
  isMockTest: boolean;
};

const initialState: MockTestState = { mockTestData: null, currentMockTest: null, isMockTest: true };

export const MockTest = createSlice({
  name: 'mockTest',
  initialState,
  reducers: {
    updateMockTestData(state, { payload }: PayloadAction<MockTestData>) {
      state.mockTestData = payload;
    },
    updateCurrentMockTest(state, { payload }: PayloadAction<MockTestListItem>) {
      state.currentMockTest = payload;
    },
    setIsMocktest(state, { payload }: PayloadAction<boolean>) {
      state.isMockTest = payload;
    },
    updateActiveMockTestState: merge<MockTestState>,
    clearMockTestAllState: () => initialState,
  },
});
