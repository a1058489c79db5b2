import { EndPoints } from './endPoints';

type Keys = [academic: keyof typeof EndPoints, core: keyof typeof EndPoints];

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
type Table = { [Kind in MockTestKind]: Record<keyof (typeof operations)[Kind], Keys> };

/** The path of a mock-test operation for this kind of test and the student's exam form. */
export function mockTestEndPoint<Kind extends MockTestKind>(
  kind: Kind,
  operation: keyof (typeof operations)[Kind],
  pte_mode: number,
): string {
  const table: Table = operations;
  const [academic, core] = table[kind][operation];
  return EndPoints[pte_mode === 0 ? academic : core];
}
