import { paths } from './paths.ts'; // the sandbox comes in by this door

type Keys = [academic: keyof typeof paths, core: keyof typeof paths];

/** What the runner and the score screens ask for, by kind of test; self-composed tests are full ones. */
const operations = {
  full: {
    list: ['mockTestList', 'pteCoreMockTestList'],
    saveRequirements: ['saveMtRequirementDetails', 'pteCoreMockTestSaveRequirement'],
    load: ['getMockTestQuestions', 'pteCoreMockTestQuestions'],
    startPart: ['mtStartFrom', 'pteCoreMockTestStartFrom'],
    submitAnswer: ['submitAnswerMockTest', 'pteCoreMockTestSubmitAnswer'],
    saveAndResume: ['saveAndResume', 'pteCoreMockTestSaveAndResume'],
    saveAndExit: ['saveAndExit', 'pteCoreMockTestSaveAndExit'],
    processResult: ['mockTestResultProcess', 'pteCoreMockTestResultProcess'],
    deleteUnfinished: ['deleteUnfinishedMockTest', 'pteCoreDeleteUnfinishedMockTest'],
    resultList: ['getMockTestResultList', 'pteCoreMockTestScoreList'],
    resultDetail: ['getMockTestResultDetail', 'pteCoreMockTestResultDetail'],
    deleteResult: ['deleteMtResult', 'pteCoreDeleteMockTestResult'],
    analytics: ['academicMockTestAnalytics', 'pteCoreMockTestAnalytics'],
    scoreFeedback: ['saveScoreFeedback', 'pteCoreMockTestScoreFeedback'],
    deleteComposed: ['deleteCyoMt', 'pteCoreDeleteCYO'],
  },
  sectional: {
    list: ['sectionMockTestList', 'pteCoreSectionalMockTestList'],
    saveRequirements: ['saveSectionMTRequirementTest', 'pteCoreSectionalMockTestSaveRequirements'],
    load: ['getSectionMockTestQuestion', 'pteCoreSectionalMockTestGetQuestion'],
    submitAnswer: ['sectionMTSaveAnswer', 'pteCoreSectionalMockTestSubmitAnswer'],
    saveAndResume: ['sectionMTSaveAndResume', 'pteCoreSectionalMockTestSaveAndResume'],
    saveAndExit: ['sectionSaveAndExit', 'pteCoreSectionalMockTestSaveAndExit'],
    finish: ['finishSectionMTTest', 'pteCoreSectionalMockTestFinish'],
    processResult: ['sectionMTResultProcess', 'pteCoreSectionalMockTestResultProcess'],
    deleteUnfinished: ['deleteSectionUnfinishMT', 'pteCoreSectionalMockTestDeleteUnfinishedTest'],
    resultList: ['getSectionMTResultList', 'pteCoreSectionalMockTestGetResultList'],
    resultDetail: ['getSectionMTResultDetails', 'pteCoreSectionalMockTestMockTestResultDetail'],
    deleteResult: ['sectiondeleteMtResult', 'pteCoreSectionalMockTestDeleteResult'],
    analytics: ['academicSectionalMockTestAnalytics', 'pteCoreSectionalMockTestAnalytics'],
  },
} satisfies Record<string, Record<string, Keys>>;

export type MockTestKind = keyof typeof operations;
export type MockTestOperation<Kind extends MockTestKind> = keyof (typeof operations)[Kind];
type Table = { [Kind in MockTestKind]: Record<MockTestOperation<Kind>, Keys> };

/** The path of a mock-test operation for this kind of test and the student's exam form. */
export function mockTestEndPoint<Kind extends MockTestKind>(
  kind: Kind,
  operation: MockTestOperation<Kind>,
  pte_mode: number,
): string {
  const table: Table = operations;
  const [academic, core] = table[kind][operation];
  return paths[pte_mode === 0 ? academic : core];
}
