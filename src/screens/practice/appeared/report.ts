/** Where the exam was taken: a country and one of its states. */
export type Venue = { country: string; state: string; countryId: number; stateId: number };

export const venueName = ({ country, state }: Venue) => `${country}/${state}`;

/** What is sent of a report from the exam, beside the question. */
export const reportFields = (exam_date: string, venue: Venue | undefined, memory: string) => ({
  exam_date,
  exam_venue_name: venue ? venueName(venue) : '',
  exam_venue_id: venue ? `${venue.countryId}/${venue.stateId}` : '',
  exam_memory: memory === '' ? undefined : memory,
});
