import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { MockTestData, SectionalMockTestListItem, SectionName } from '@/api/records/mocktest';

import { merge } from './merge';

/** Where the first question of each section stands in the running test. */
export type SectionWiseMTIndex = Partial<Record<SectionName, number>>;

export type SectionalMocktestState = {
  sectionalMockTestData: MockTestData | null;
  currentSectionalMockTest: SectionalMockTestListItem | null;
  sectionWiseMTIndex: SectionWiseMTIndex;
};

const initialState: SectionalMocktestState = {
  sectionalMockTestData: null,
  currentSectionalMockTest: null,
  sectionWiseMTIndex: {},
};

/** Shares its name with the slice of the full tests: no two of their actions may be called alike. */
export const SectionalMocktest = createSlice({
  name: 'mockTest',
  initialState,
  reducers: {
    updateSectionalMockTestData(state, { payload }: PayloadAction<MockTestData>) {
      state.sectionalMockTestData = payload;
    },
    updateCurrentSectionalMockTest(state, { payload }: PayloadAction<SectionalMockTestListItem>) {
      state.currentSectionalMockTest = payload;
    },
    setSectionWiseMTIndex(state, { payload }: PayloadAction<SectionWiseMTIndex>) {
      state.sectionWiseMTIndex = payload;
    },
    updateActiveSectionalMockTestState: merge<SectionalMocktestState>,
  },
});
