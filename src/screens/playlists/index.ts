export { default as AudioSectionQuestionList } from './AudioSectionQuestionList';
export { default as AudioSections } from './AudioSections';
export { default as TrackPlayer } from './player/TrackPlayer';
