import type { AnnouncementRecord } from '../../src/api/records/announcement.ts';
import { fileAddress } from '../answers.ts';

/** Newest first, as the institute's office writes them: styles and all. */
export const newAnnouncements = (): Omit<AnnouncementRecord, 'isRead'>[] => [
  {
    id: 15,
    title: 'Free speaking clinic this Saturday',
    created_at: '2026-03-05 09:30:00',
    content: `<h2>Bring your three hardest questions</h2>
      <p style="color:#b00000;font-family:Arial">Maya listens to every student for ten minutes and tells you what costs you the most points.</p>
      <ul><li><strong>When:</strong> Saturday, 10 am to 1 pm</li><li><strong>Where:</strong> Room 4, or online</li></ul>
      <p>Places are few: <a href="https://harbourstreet.example/clinic">book yours</a>.</p>`,
  },
  {
    id: 14,
    title: 'The office is closed on Friday',
    created_at: '2026-03-02 16:05:00',
    content: `<p>We are back on <strong>Monday at 9 am</strong>. If it can't wait, write to
      <a href="mailto:hello@harbourstreet.example">hello@harbourstreet.example</a> or call
      <a href="tel:+61255500142">+61 2 5550 0142</a>.</p>`,
  },
  {
    id: 13,
    title: 'New: mock tests with the latest question types, marked within a day by our teachers',
    created_at: '2026-02-20 08:00:00',
    content: `<p><span style='font-size:11px'>Ten full tests are waiting for you under Mock Test.</span></p>
      <p><img src="${fileAddress('pictures/mocktests.png')}" alt="A clock and an answer sheet"></p>`,
  },
  {
    id: 12,
    title: 'Exam dates in April',
    created_at: '2026-02-11 11:45:00',
    content: '<p>Sydney: 4, 11 and 18 April.<br>Melbourne: 5 and 19 April.</p>',
  },
  {
    id: 11,
    title: 'Welcome to Harbour Street Academy',
    created_at: '2026-01-12 10:00:00',
    content: '<p>Good to have you here. Twenty minutes of practice a day go a long way.</p>',
  },
];
