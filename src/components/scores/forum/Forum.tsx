import { StyleSheet } from 'react-native';

import { space, textSize, touchSize, useTheme } from '@/common/theme';
import { useText } from '@/localisation';
import { useAppDispatch } from '@/store';
import { setSaveNewComment } from '@/store/forumActions';

import { AppButton } from '../../AppButton';
import { MainForumCommentModal } from '../editors/MainForumCommentModal';
import { useEditor } from '../editors/useEditor';
import { useSectionColor } from '../../taskType';
import { ForumSubComponent } from './ForumSubComponent';
import { useForumQuestion } from './useForumQuestion';

/** What students say about the open question. */
export function Forum() {
  const t = useText();
  const { colors } = useTheme();
  const backgroundColor = useSectionColor();
  const dispatch = useAppDispatch();
  const question = useForumQuestion();
  const { open, close, submit, ...editor } = useEditor(`post/${question.question_id}`, (draft) =>
    dispatch(setSaveNewComment({ ...draft, ...question })),
  );
  if (!question.question_id) return null;

  return (
    <>
      <AppButton
        label={t('VEXA_414')}
        onPress={open}
        containerStyle={[styles.write, { backgroundColor }]}
        labelStyle={[styles.label, { color: colors.white }]}
      />
      <ForumSubComponent key={question.question_id} />
      <MainForumCommentModal {...editor} onClose={close} onSubmit={submit} />
    </>
  );
}

const styles = StyleSheet.create({
  write: { alignSelf: 'flex-end', minHeight: touchSize, paddingHorizontal: space.xl },
  label: { fontSize: textSize.label },
});
