import { count, listIfAny, number, type Read, record, text, withDefault } from '@/common/read';

export const announcement = record({
  id: number,
  title: withDefault(text, ''),
  /** HTML. */
  content: withDefault(text, ''),
  created_at: withDefault(text, ''),
  /** 0 unread, 1 read. */
  isRead: count,
});
export type AnnouncementRecord = Read<typeof announcement>;

export const announcementList = listIfAny(announcement);
