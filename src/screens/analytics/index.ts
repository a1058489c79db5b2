export { DetailAnalyticsScreen } from './DetailAnalyticsScreen';
export { MockTestAndSectionalMockTestAnalyticsScreen } from './mocktest/MockTestAndSectionalMockTestAnalyticsScreen';
