import { useState } from 'react';
import { Image } from 'react-native';

import { EndPoints } from '@/api';
import {
  type BookmarkChoice,
  bookmarkChoices,
  fillBookmarkColor,
  toBookmarkFields,
} from '@/common/bookmarks';
import { emitEvents, useAppEvent } from '@/common/events';
import { Images } from '@/common/images';
import { useTheme } from '@/common/theme';
import { ActiveQuestion, useAppDispatch } from '@/store';
import { changeOnServer } from '@/store/changeOnServer';
import { ifStillOpen } from '@/store/practiceActions';

import { iconStyles } from '../../IconButton';
import { PopupMenu } from '../../PopupMenu';
import type { ToolProps } from './toolProps';

/** Marks the question in one of four colours, or takes the mark away. */
export function BookmarkMenu({ question, task }: ToolProps) {
  const { colors } = useTheme();
  const dispatch = useAppDispatch();
  const [chosen, setChosen] = useState('');
  const { question_id, bookmarkData } = question;
  const isMarked = bookmarkData.isBookmarked === 1;

  useAppEvent(emitEvents.updateQuestion, ({ type }) => {
    if (type !== 'reset') setChosen('');
  });

  async function mark({ label, level }: BookmarkChoice) {
    const fields = { question_type: task.type, question_id, ...toBookmarkFields(level) };
    if (!(await changeOnServer(EndPoints.bookMark, fields))) return;
    setChosen(label);
    const data = { isBookmarked: level ? 1 : 0, level: level ?? ('' as const) };
    dispatch(ifStillOpen(question_id, ActiveQuestion.actions.updateBookMark({ data })));
  }

  const offered = bookmarkChoices.filter(({ level }) => level || bookmarkData.isBookmarked !== 0);
  return (
    <PopupMenu
      accessibilityLabel={isMarked ? 'Bookmark, marked' : 'Bookmark'}
      style={iconStyles.touch}
      items={offered.map((row) => ({
        label: row.label,
        selected: row.label === chosen,
        disabled: row.label === chosen,
        onPress: () => void mark(row),
        icon: (
          <Image
            source={row.level ? Images.selectBookmark : Images.bookmark}
            style={[iconStyles.image, { tintColor: colors[row.colorKey] }]}
          />
        ),
      }))}
    >
      <Image
        source={isMarked ? Images.selectBookmark : Images.bookmark}
        style={[iconStyles.image, { tintColor: colors[fillBookmarkColor(bookmarkData)] }]}
      />
    </PopupMenu>
  );
}
