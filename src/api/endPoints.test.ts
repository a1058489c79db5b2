import { EndPoints } from './endPoints';
import { mockTestEndPoint } from './mockTestEndPoints';

test('Each kind of mock test and exam form has paths of its own', () => {
  expect(Object.keys(EndPoints)).toHaveLength(155);
  expect(mockTestEndPoint('full', 'load', 0)).toBe('mocktest/getMockTestQuestions');
  expect(mockTestEndPoint('full', 'load', 1)).toBe('PtecoreMockTest/getMockTestQuestions');
  expect(mockTestEndPoint('sectional', 'finish', 0)).toBe('sectionMt/finishTest');
  expect(mockTestEndPoint('sectional', 'finish', 1)).toBe('PtecoreSectionMt/finishTest');
});
