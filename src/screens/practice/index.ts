export { AppearedScreen } from './appeared/AppearedScreen';
export { CityScreen } from './appeared/CityScreen';
export { QuestionListScreen } from './questionList/QuestionListScreen';
export { SearchScreen } from './search/SearchScreen';
export { SectionScreen } from './sections/SectionScreen';
