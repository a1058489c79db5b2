import { useState } from 'react';
import { ActivityIndicator, Image } from 'react-native';

import { ask } from '@/api/ask';
import { EndPoints } from '@/api/endPoints';
import type { BookmarkData } from '@/api/records/question';
import {
  type BookmarkChoice,
  bookmarkChoices,
  bookmarkColors,
  toBookmarkFields,
} from '@/common/bookmarks';
import { Images } from '@/common/images';
import { anything } from '@/common/read';
import type { TaskCode } from '@/common/taskTypes';
import { useTheme } from '@/common/theme';
import { requireOnline } from '@/common/utility/device';

import { iconStyles } from '../IconButton';
import { PopupMenu } from '../PopupMenu';
import { BookmarkIcon, SvgImage } from './bookmarks';

type Props = {
  type: TaskCode | undefined;
  question: { question_id: number; bookmarkData: BookmarkData };
  /** Of the icon while the question has no bookmark. */
  color: string;
  /** Hears what the server has accepted. */
  onMark(data: BookmarkData): void;
};

/** Marks a question in one of four colours, or takes the mark away. Each question needs a menu of its own. */
export function BookmarkMenu({ type, question, color, onMark }: Props) {
  const { colors } = useTheme();
  const [chosen, setChosen] = useState('');
  const [isBusy, setBusy] = useState(false);
  const { question_id, bookmarkData } = question;
  const isMarked = bookmarkData.isBookmarked === 1;
  const colorKey = bookmarkColors[Number(bookmarkData.level) - 1]?.colorKey;

  async function mark({ label, level }: BookmarkChoice) {
    const fields = { question_type: type, question_id, ...toBookmarkFields(level) };
    setBusy(true);
    const isAccepted =
      (await requireOnline()) &&
      (await ask(EndPoints.bookMark, fields, { read: anything, tell: 'always' }));
    setBusy(false);
    if (!isAccepted) return;
    setChosen(label);
    onMark({ isBookmarked: level ? 1 : 0, level: level ?? '' });
  }

  return (
    <PopupMenu
      accessibilityLabel={isMarked ? 'Bookmark, marked' : 'Bookmark'}
      disabled={isBusy}
      style={iconStyles.touch}
      items={bookmarkChoices
        .filter(({ level }) => level || isMarked)
        .map((row) => ({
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
      {isBusy ? (
        <ActivityIndicator color={color} />
      ) : isMarked && colorKey ? (
        // Its outline sets it off from a bar of the same colour.
        <SvgImage value={colors[colorKey]} />
      ) : (
        <BookmarkIcon bookmark={bookmarkData} color={color} />
      )}
    </PopupMenu>
  );
}
