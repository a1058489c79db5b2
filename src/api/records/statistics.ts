type QuestionCount = {
  nameType: string;
  total?: number;
  percentage?: number;
  total_practiced?: number;
};

type MockTestCounts = {
  mock_test_available?: number;
  mock_test_taken?: number;
  section_mock_taken?: number;
  section_mock_test_available?: number;
  total_mock_test?: number;
  total_section_mock_test?: number;
};

/** The home screen's numbers: prediction, speaking, writing, reading, listening, mock tests; or nothing. */
export type TotalQuestionData = (QuestionCount | MockTestCounts)[];
