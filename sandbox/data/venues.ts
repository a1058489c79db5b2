import type { VenueNode } from '../../src/api/records/question.ts';

const countries: Record<string, string[]> = {
  Australia: ['New South Wales', 'Queensland', 'South Australia', 'Victoria', 'Western Australia'],
  Brazil: ['Bahia', 'Minas Gerais', 'São Paulo'],
  Canada: ['Alberta', 'British Columbia', 'Ontario', 'Quebec'],
  India: ['Delhi', 'Gujarat', 'Karnataka', 'Kerala', 'Maharashtra', 'Punjab', 'Tamil Nadu'],
  Nepal: ['Bagmati', 'Gandaki', 'Lumbini'],
  'New Zealand': ['Auckland', 'Canterbury', 'Wellington'],
  Nigeria: ['Abuja', 'Lagos', 'Rivers'],
  Philippines: ['Cebu', 'Davao', 'Metro Manila'],
  Singapore: [],
  'United Kingdom': ['England', 'Northern Ireland', 'Scotland', 'Wales'],
  Vietnam: ['Da Nang', 'Hanoi', 'Ho Chi Minh City'],
};

/** Where the exam can be taken. */
export const venues: VenueNode[] = Object.entries(countries).map(([name, states], i) => ({
  id: 100 + i,
  name,
  children: states.map((state, s) => ({ id: (100 + i) * 100 + s, name: state, children: [] })),
}));
