import type { PopupRow } from '../../src/api/records/home.ts';
import { fileAddress } from '../answers.ts';

export const newPopups = (): PopupRow[] => [
  {
    ad_type: 2,
    priority: 2,
    ad_image: fileAddress('pictures/poster-friend.png'),
    ad_link: 'https://harbourstreet.example/friend',
  },
  {
    ad_type: 2,
    priority: 1,
    ad_image: fileAddress('pictures/poster-clinic.png'),
    ad_link: 'https://harbourstreet.example/clinic',
  },
  { ad_type: 2, priority: 3, ad_image: fileAddress('pictures/poster-daily.png'), ad_link: '' },
  {
    ad_type: 1,
    priority: 5,
    ad_image: fileAddress('pictures/popup-results.png'),
    ad_link: '',
  },
  {
    ad_type: 1,
    priority: 4,
    ad_image: fileAddress('pictures/popup-clinic.png'),
    ad_link: 'https://harbourstreet.example/clinic',
  },
];
