import type { InstituteInfo } from '../../src/common/student.ts';
import { fileAddress } from '../answers.ts';

export const institute: InstituteInfo = {
  id: 7,
  institude_code: 'ZELVO',
  name: 'Harbour Street Academy',
  logo: fileAddress('pictures/logo.png'),
  contact_info: {
    person: 'Maya Lindqvist',
    email: 'hello@harbourstreet.example',
    phone: '+61 2 5550 0142',
  },
};
