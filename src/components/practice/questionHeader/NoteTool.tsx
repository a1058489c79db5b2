import { useState } from 'react';

import { EndPoints } from '@/api/endPoints';
import { emitEvents, useAppEvent } from '@/common/events';
import { Images } from '@/common/images';
import { done } from '@/common/read';
import { showToast } from '@/common/toast';
import { text } from '@/localisation';
import { useAppDispatch, useAppSelector } from '@/store';
import { ActiveQuestion } from '@/store/activeQuestion';
import { changeOnServer } from '@/store/changeOnServer';
import { Drafts } from '@/store/drafts';
import { ifStillOpen } from '@/store/practiceActions';

import { IconButton } from '../../IconButton';
import { NoteModal } from './NoteModal';
import type { ToolProps } from './toolProps';

const { dropDraft, keepDraft } = Drafts.actions;

/** The student's own note on the question. What is typed waits in its editor until the server has it. */
export function NoteTool({ question: { question_id, notes }, task, color }: ToolProps) {
  const dispatch = useAppDispatch();
  const [isOpen, setOpen] = useState(false);
  const question = { question_type: task.type, question_id };
  const draft = { place: `note/${task.type}`, id: question_id };
  const typed = useAppSelector(({ Drafts: all }) => all[draft.place]?.[draft.id]?.commentInput);

  useAppEvent(emitEvents.appStateChange, (state) => {
    if (state === 'background') setOpen(false);
  });

  const change = (commentInput: string) =>
    dispatch(
      commentInput
        ? keepDraft({ ...draft, draft: { commentInput, selectedImagePath: [] } })
        : dropDraft(draft),
    );

  function discard() {
    setOpen(false);
    dispatch(dropDraft(draft));
  }

  function keep(noteTest: string) {
    discard();
    dispatch(ifStillOpen(question_id, ActiveQuestion.actions.updateNotes({ noteTest })));
  }

  async function save(written: string) {
    const note = written.replace(/^[\r\n]+|[\r\n]+$/g, '');
    if (!(await changeOnServer(EndPoints.updateNotes, { ...question, note }))) return;
    keep(note);
    showToast(text('VEXA_382'));
  }

  async function remove() {
    if (!(await changeOnServer(EndPoints.deleteNotes, question, { read: done }))) return;
    keep('');
    showToast(text('VEXA_328'));
  }

  return (
    <>
      <IconButton
        image={notes ? Images.notePlus : Images.note}
        label={notes ? 'Note, written' : 'Note'}
        onPress={() => setOpen(true)}
      />
      {isOpen && (
        <NoteModal
          note={notes}
          draft={typed}
          color={color}
          onChangeDraft={change}
          onPressSave={save}
          onPressDelete={remove}
          onRequestClose={() => setOpen(false)}
          onDiscard={discard}
        />
      )}
    </>
  );
}
