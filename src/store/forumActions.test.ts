import { ask } from '@/api/ask';
import { EndPoints } from '@/api/endPoints';
import { discussionComment, discussionReply } from '@/api/records/forum';
import { questionDetailReply } from '@/api/records/question';
import { list, record } from '@/common/read';
import { Storage } from '@/common/storage';
import { withSandbox } from '@/testing/sandbox';

import { signIn } from '../../sandbox/state';
import { store } from '.';
import { ActiveQuestion } from './activeQuestion';
import { Forum } from './forum';
import * as actions from './forumActions';

const sandbox = withSandbox();
const question = { question_type: 'q_speaking_read_aloud', question_id: 1001 };
const { question_type } = question;
const draft = { commentInput: 'Thanks', selectedImagePath: [], getCommentType: 2 };

const forum = () => store.getState().Forum;
const appearedCount = () =>
  store.getState().ActiveQuestion.activeSelectedQuestionDetails.detail?.appearedCount;
const open = (detail: object) =>
  store.dispatch(
    ActiveQuestion.actions.updateActiveQuestionState({
      activeSelectedQuestionDetails: questionDetailReply({ detail }),
    }),
  );

/** Twelve posts, the second of the student, whose reply stands first under the first. */
beforeEach(async () => {
  await Storage.setUserData(signIn(sandbox.current.state.students.amy));
  open({ question_id: question.question_id, appearedCount: 3 });
  const posts = await ask(
    EndPoints.getDiscussionList,
    { ...question, page: 1, pageSize: 12 },
    { read: record({ result: list(discussionComment) }), how: 'form' },
  );
  const [first] = posts?.data.result ?? [];
  const replies = await ask(
    EndPoints.getDiscussionCommentList,
    { ...question, page: 1, pageSize: 3, discussion_id: first?.id },
    { read: record({ result: list(discussionReply) }), how: 'form' },
  );
  store.dispatch(Forum.actions.updateForumList({ forumMainList: posts?.data.result }));
  store.dispatch(
    Forum.actions.saveSubCommentData({ [first?.id ?? 0]: replies?.data.result ?? [] }),
  );
});

const post = (place: number) => forum().forumMainList[place]!;
const replies = () => forum().subCommentData[post(0).id]!;
const reply = () => replies()[0]!;

test.each([
  [
    'a post',
    'saveDiscussion',
    () => actions.setSaveNewComment({ ...draft, ...question }),
    () => post(0).comment_content === 'Thanks' && post(0).comment_type === 2,
  ],
  [
    'a reply to a reply',
    'saveDiscussion',
    () =>
      actions.addNewSubComment({
        ...question,
        comment: 'Thanks',
        selectedImagePath: [],
        main_comment_id: reply().id,
        sub_comment_id: post(0).id,
      }),
    () => replies().at(-1)?.comment_content === 'Thanks',
  ],
  [
    'the like of a post',
    'doDiscussionLikeUnlike',
    () => actions.setMainCommentLikeDislike({ id: post(0).id, question_type, type: 'like' }),
    () => post(0).hasLike === 1,
  ],
  [
    'the like of a reply',
    'doDiscussionLikeUnlike',
    () => actions.setSubCommentLikeDislike({ item: reply(), question_type, type: 'like' }),
    () => reply().hasLike === 1,
  ],
  [
    'the deletion of a post',
    'deleteDiscussion',
    () => actions.setCommentDelete({ item: post(1), question_type }),
    () => forum().forumMainList.length === 11,
  ],
  [
    'the deletion of a reply',
    'deleteDiscussionComment',
    () => actions.setSubCommentDelete({ item: reply(), question_type }),
    () => replies().length === 2,
  ],
])('%s shows only once the server has accepted it', async (_, path, act, isShown) => {
  const before = forum();
  sandbox.current.faults.once(`questions/${path}`, { code: -1, msg: 'Not just now', data: [] });
  expect(await store.dispatch(act())).toBe(false);
  expect(forum()).toEqual(before);

  expect(await store.dispatch(act())).toBe(true);
  expect(isShown()).toBe(true);
});

test('however fast the taps, a like is sent once, and holds up nothing else', async () => {
  const { id, likeCnt } = post(0);
  const like = () =>
    store.dispatch(actions.setMainCommentLikeDislike({ id, question_type, type: 'like' }));
  const answer = sandbox.current.faults.hold('questions/doDiscussionLikeUnlike');
  const taps = [like(), like()];
  expect(await store.dispatch(actions.setCommentDelete({ item: post(1), question_type }))).toBe(
    true,
  );
  answer();
  expect(await Promise.all(taps)).toEqual([true, false]);
  expect(post(0).likeCnt).toBe(likeCnt + 1);
});

test('a post that arrives under another question stays out of its forum', async () => {
  sandbox.current.faults.once('questions/saveDiscussion', { delay: 100 });
  const saving = store.dispatch(actions.setSaveNewComment({ ...draft, ...question }));
  open({ question_id: 1002 });
  expect(await saving).toBe(true);
  expect(forum().forumMainList).toHaveLength(12);
});

test('a report from the exam counts no more when its post is deleted', async () => {
  const report = { ...question, exam_date: '2026-03-09' };
  const saved = await ask(EndPoints.saveAppeared, report, {
    read: list(discussionComment),
    how: 'form',
  });
  const [item] = saved?.data ?? [];
  expect(await store.dispatch(actions.setCommentDelete({ item: item!, question_type }))).toBe(true);
  expect(appearedCount()).toBe(2);
  await store.dispatch(actions.setCommentDelete({ item: post(1), question_type }));
  expect(appearedCount()).toBe(2);
});
