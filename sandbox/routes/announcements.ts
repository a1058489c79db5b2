import { paths } from '../../src/api/paths.ts';
import type { AnnouncementRecord } from '../../src/api/records/announcement.ts';
import { failure, success } from '../answers.ts';
import { type Calls, form, json } from '../calls.ts';
import { number } from '../fields.ts';

export const announcementCalls: Calls = {
  [paths.whiteLabelAnnouncement]: json({}, (_, { readAnnouncements }, { announcements }) =>
    success<AnnouncementRecord[]>(
      announcements.map((row) => ({ ...row, isRead: readAnnouncements.has(row.id) ? 1 : 0 })),
    ),
  ),

  [paths.announcementRead]: form(
    { announcement_id: number },
    ({ announcement_id }, { readAnnouncements }, { announcements }) => {
      if (!announcements.some(({ id }) => id === announcement_id))
        return failure('This announcement is gone');
      readAnnouncements.add(announcement_id);
      return success(null);
    },
  ),
};
