import { useText } from '@/localisation';
import type { Draft } from '@/store/drafts';

import { EntryEditor } from './EntryEditor';

type Props = {
  visible: boolean;
  /** What could not be sent before; `useEditor` knows it. */
  draft?: Draft;
  onClose(): void;
  onSubmit(post: Draft): void;
};

const newPost: Draft = { commentInput: '', selectedImagePath: [], getCommentType: 3 };

/** For a post in the forum of a question. */
export function MainForumCommentModal({ draft = newPost, ...editor }: Props) {
  const t = useText();
  return (
    <EntryEditor
      {...editor}
      draft={draft}
      isAttachment
      placeholder="Comment"
      missing={t('VEXA_516')}
    />
  );
}
