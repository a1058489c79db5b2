import { useState } from 'react';

import { EndPoints } from '@/api/endPoints';
import { emitEvents, useAppEvent } from '@/common/events';
import { Images } from '@/common/images';
import { done } from '@/common/read';
import { showToast } from '@/common/toast';
import { text } from '@/localisation';
import { useAppDispatch } from '@/store';
import { ActiveQuestion } from '@/store/activeQuestion';
import { changeOnServer } from '@/store/changeOnServer';
import { ifStillOpen } from '@/store/practiceActions';

import { IconButton } from '../../IconButton';
import { NoteModal } from './NoteModal';
import type { ToolProps } from './toolProps';

/** The student's own note on the question. The editor closes only when the server has the note. */
export function NoteTool({ question: { question_id, notes }, task, color }: ToolProps) {
  const dispatch = useAppDispatch();
  const [isOpen, setOpen] = useState(false);
  const [draft, setDraft] = useState<string>();
  const question = { question_type: task.type, question_id };

  // What was typed is there again when the student comes back to the note.
  useAppEvent(emitEvents.appStateChange, (state) => {
    if (state === 'background') setOpen(false);
  });

  function close() {
    setOpen(false);
    setDraft(undefined);
  }

  function keep(noteTest: string) {
    close();
    dispatch(ifStillOpen(question_id, ActiveQuestion.actions.updateNotes({ noteTest })));
  }

  async function save(typed: string) {
    const note = typed.replace(/^[\r\n]+|[\r\n]+$/g, '');
    const fields = { ...question, note };
    const isSaved = await changeOnServer(EndPoints.updateNotes, fields);
    if (!isSaved) return setDraft(typed); // the editor may have been closed meanwhile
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
          draft={draft}
          color={color}
          onChangeDraft={setDraft}
          onPressSave={save}
          onPressDelete={remove}
          onRequestClose={close}
        />
      )}
    </>
  );
}
