import { number, type Read, record, text, withDefault } from '@/common/read';

/** The back-end confirms the stored token by sending it back. */
export const tokenCheck = record({ access_token: text });

/** The sign-in goes on with the one-time code that this student was sent. */
export const codeSent = record({ student_id: number });
export type CodeSent = Read<typeof codeSent>;

export const profileUpdate = record({ student_image: withDefault(text, '') });
export type ProfileUpdate = Read<typeof profileUpdate>;
