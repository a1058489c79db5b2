import type { PopupRow, PracticeStatistics } from '../../src/api/records/index.ts';
import { fileAddress } from '../answers.ts';

export const newPopups = (): PopupRow[] => [
  {
    ad_type: 2,
    priority: 2,
    ad_image: fileAddress('pictures/poster-friend.png'),
    ad_link: 'https://harbourstreet.example/friend',
  },
  {
    ad_type: 2,
    priority: 1,
    ad_image: fileAddress('pictures/poster-clinic.png'),
    ad_link: 'https://harbourstreet.example/clinic',
  },
  { ad_type: 2, priority: 3, ad_image: fileAddress('pictures/poster-daily.png'), ad_link: '' },
  {
    ad_type: 1,
    priority: 5,
    ad_image: fileAddress('pictures/popup-results.png'),
    ad_link: '',
  },
  {
    ad_type: 1,
    priority: 4,
    ad_image: fileAddress('pictures/popup-clinic.png'),
    ad_link: 'https://harbourstreet.example/clinic',
  },
];

const untouched = (total: number) => ({ total, total_percentage: 0, total_practiced: 0 });

/** What the institute offers: the numbers of a student who has not practised yet. */
export const offered: PracticeStatistics = {
  total: {
    total_prediction_questions: 300,
    total_prediction_questions_percentage: 0,
    speaking: untouched(900),
    writing: untouched(200),
    reading: untouched(700),
    listening: untouched(800),
  },
  mt_count: {
    mock_test_taken: 0,
    mock_test_available: 10,
    total_mock_test: 10,
    section_mock_taken: 0,
    section_mock_test_available: 20,
    total_section_mock_test: 20,
  },
};

export const wellUnderWay = (): PracticeStatistics => ({
  total: {
    total_prediction_questions: 300,
    total_prediction_questions_percentage: 12,
    speaking: { total: 900, total_percentage: 10, total_practiced: 90 },
    writing: { total: 200, total_percentage: 5, total_practiced: 10 },
    reading: { total: 700, total_percentage: 2, total_practiced: 14 },
    listening: { total: 800, total_percentage: 0, total_practiced: 0 },
  },
  mt_count: {
    mock_test_taken: 2,
    mock_test_available: 8,
    total_mock_test: 10,
    section_mock_taken: 1,
    section_mock_test_available: 19,
    total_section_mock_test: 20,
  },
});
