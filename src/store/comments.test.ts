import { discussionComment } from '@/api/records/forum';
import { scoreComment, scoreRecord } from '@/api/records/score';

import { newStore } from '.';
import { Forum } from './forum';
import { MyScore } from './myScore';

const score = (id: number, speaking_score: number | string = 70) =>
  scoreRecord({ id, student_id: 1, speaking_score, likeCnt: 3 });

test.each([
  ['65', 70, [5, 4]],
  ['79', 70, [4]],
  ['65', 65, [4]],
  ['', 10, [5, 4]],
  ['65', 'none', [4]],
] as const)('above "%s", a new score of %s', (communityScoreFilterType, points, community) => {
  const store = newStore();
  store.dispatch(
    MyScore.actions.updateMyScoreList({
      communityScoreFilterType,
      communityScoreData: [score(4)],
      isApiCallInitiallyCommunityScore: true,
    }),
  );
  store.dispatch(MyScore.actions.updateMyScoreData([score(5, points)]));
  store.dispatch(MyScore.actions.updateMyScoreData([score(5, points)]));

  const { communityScoreData, myScoreList } = store.getState().MyScore;
  expect(communityScoreData.map(({ id }) => id)).toEqual(community);
  expect(myScoreList.map(({ id }) => id)).toEqual([5]);
});

test('a like counts wherever the score shows, and only there', () => {
  const store = newStore();
  const { updateMyScoreList, updateScoreLikeUnlike, updateSubScoreLikeUnlike } = MyScore.actions;
  store.dispatch(
    updateMyScoreList({
      myScoreList: [score(4), score(5)],
      communityScoreData: [score(5)],
      isApiCallInitiallyCommunityScore: true,
    }),
  );
  const likes = () => {
    const { myScoreList, communityScoreData } = store.getState().MyScore;
    return [...myScoreList, ...communityScoreData].map(({ hasLike, likeCnt }) => [
      hasLike,
      likeCnt,
    ]);
  };
  store.dispatch(updateScoreLikeUnlike({ id: 5, type: 'like' }));
  store.dispatch(updateScoreLikeUnlike({ id: 99, type: 'like' }));
  expect(likes()).toEqual([
    [0, 3],
    [1, 4],
    [1, 4],
  ]);
  store.dispatch(updateScoreLikeUnlike({ id: 5, type: 'unlike' }));
  expect(likes()).toEqual([
    [0, 3],
    [0, 3],
    [0, 3],
  ]);

  // Comments turn their like round instead.
  const comment = scoreComment({ id: 1, student_records_id: 5, student_id: 1 });
  store.dispatch(MyScore.actions.addSubCommentData({ id: 5, subComments: [comment] }));
  const toggle = updateSubScoreLikeUnlike({ student_records_id: 5, id: 1, type: 'like' });
  const counts = [1, 2].map(() => {
    store.dispatch(toggle);
    return store.getState().MyScore.subCommentData[5]?.[0]?.likeCnt;
  });
  expect(counts).toEqual([1, 0]);
});

test('what a student has just written stays below the comments that load later', () => {
  const store = newStore();
  const comments = (...ids: number[]) =>
    ids.map((id) => scoreComment({ id, student_records_id: 5, student_id: 1 }));
  const { addSubCommentData, updateSubCommentData } = MyScore.actions;
  const load = (isMore: boolean, ...ids: number[]) =>
    store.dispatch(updateSubCommentData({ id: 5, subComments: comments(...ids), isMore }));
  const shown = () => store.getState().MyScore.subCommentData[5]?.map(({ id }) => id);

  load(true, 1, 2, 3);
  store.dispatch(addSubCommentData({ id: 5, subComments: comments(8) }));
  load(true, 4, 5, 6);
  expect(shown()).toEqual([1, 2, 3, 4, 5, 6, 8]);
  load(false, 7, 8);
  expect(shown()).toEqual([1, 2, 3, 4, 5, 6, 7, 8]);
});

test('reports from the exam come and go with their posts, once the forum has loaded', () => {
  const store = newStore();
  const post = (id: number, reference_id?: number) => discussionComment({ id, reference_id });
  const { updateForumAppearedComment, updateForumList, updateDeleteAppearComments } = Forum.actions;
  const posts = () => store.getState().Forum.forumMainList.map(({ id }) => id);

  store.dispatch(updateForumAppearedComment([post(1, 30)]));
  expect(posts()).toEqual([]);

  store.dispatch(updateForumList({ forumMainList: [post(2)], isApiCallInitiallyForum: true }));
  store.dispatch(updateForumAppearedComment([post(3, 31)]));
  expect(posts()).toEqual([3, 2]);
  store.dispatch(updateDeleteAppearComments({ id: 31 }));
  expect(posts()).toEqual([2]);
});
