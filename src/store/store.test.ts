import { newStore } from '.';
import { ActiveQuestion } from './activeQuestion';
import { AudioSections } from './audioSections';
import { Auth } from './auth';
import { General } from './general';
import { signOut } from './signOut';

test('signing out forgets the student, and keeps the institute and the chosen speakers', () => {
  const store = newStore();
  const selectedSpeakerForTrackPlayer = { 101: { speaker_id: 3 } };
  store.dispatch(
    ActiveQuestion.actions.updateActiveQuestionState({ selectedSpeakerForTrackPlayer }),
  );
  store.dispatch(ActiveQuestion.actions.clearQuestionDetails());
  const before = store.getState();
  store.dispatch(General.actions.setStateQuestionData([{ nameType: 'Speaking Questions' }]));
  store.dispatch(ActiveQuestion.actions.updateActiveQuestionState({ searchQuestion: 'reef' }));
  store.dispatch(AudioSections.actions.updateAudioSectionState({ speedRate: 2, playedCount: 3 }));
  store.dispatch(Auth.actions.updateUserData({ student_name: 'Ann' }));
  store.dispatch(Auth.actions.updateInstituteInfo({ name: 'North', logo: 'north.png' }));
  store.dispatch(Auth.actions.updateInstituteInfo({ settings: { forum: '1' } }));

  signOut(store.dispatch);

  expect(store.getState()).toEqual({
    ...before,
    AudioSections: { ...before.AudioSections, speedRate: 2 },
    Auth: {
      user: null,
      instituteInfo: { name: 'North', logo: 'north.png', settings: { forum: '1' } },
    },
  });
});

test('an empty list of statistics is news, an empty time is not', () => {
  const store = newStore();
  const { dashBroadCast } = General.actions;
  const totalQuestionData = [{ nameType: 'Speaking Questions', total: 12 }];
  store.dispatch(dashBroadCast({ totalQuestionData, statisticTime: 'noon' }));

  store.dispatch(dashBroadCast({ statisticTime: '' }));
  expect(store.getState().General).toEqual({ totalQuestionData, statisticTime: 'noon' });

  store.dispatch(dashBroadCast({ totalQuestionData: [] }));
  expect(store.getState().General).toEqual({ totalQuestionData: [], statisticTime: 'noon' });
});
