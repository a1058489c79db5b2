/** Title, what happens, and what the student is asked to say. */
export const situations: [string, string, string][] = [
  [
    'Noisy neighbour',
    'Your neighbour plays loud music late at night and you have an exam tomorrow.',
    'What would you say to your neighbour?',
  ],
  [
    'Late report',
    'You promised your manager a report for today, but it will not be ready until tomorrow.',
    'What would you say to your manager?',
  ],
  [
    'Wrong order',
    'You ordered a vegetable soup in a restaurant, but the waiter has brought you chicken.',
    'What would you say to the waiter?',
  ],
  [
    'Lost keys',
    'You have lost the keys of the flat that you share with a friend.',
    'What would you say when you call your friend?',
  ],
  [
    'Dentist',
    'You have to move your appointment at the dentist because of a job interview.',
    'What would you say to the receptionist?',
  ],
  [
    'Borrowed bicycle',
    'You borrowed a bicycle from a classmate and damaged one of its wheels.',
    'What would you say to your classmate?',
  ],
  [
    'Night shift',
    'A colleague asks you to take her night shift, but your parents are visiting.',
    'What would you say to your colleague?',
  ],
  [
    'Broken heating',
    'The heating in your flat has not worked for two days.',
    'What would you say to your landlord?',
  ],
  [
    'Group work',
    'One member of your study group has not done his part of the project.',
    'What would you say to him?',
  ],
  [
    'Missed train',
    'You have missed your train and will be an hour late for a family dinner.',
    'What would you say to your sister on the phone?',
  ],
  [
    'Too small',
    'You bought a jacket yesterday, and at home it turned out to be too small.',
    'What would you say in the shop?',
  ],
  [
    'New colleague',
    'A new colleague is having lunch alone on her first day.',
    'What would you say to her?',
  ],
  [
    'Library fine',
    'The library asks you to pay for a book that you returned last week.',
    'What would you say to the librarian?',
  ],
  [
    'Moving house',
    'You are moving on Saturday and need someone with a car.',
    'What would you say to a friend who has one?',
  ],
  [
    'Allergy',
    'You are invited to dinner, and you cannot eat nuts.',
    'What would you say to your host?',
  ],
  [
    'Full class',
    'The evening course that you need for your job is already full.',
    'What would you say to the course office?',
  ],
  [
    'Quiet carriage',
    'Two passengers are talking loudly in the quiet part of the train.',
    'What would you say to them?',
  ],
  [
    'Lost luggage',
    'Your suitcase has not arrived, and you have a meeting in the morning.',
    'What would you say at the airport desk?',
  ],
  [
    'Day off',
    'Your best friend is getting married on a working day.',
    'What would you say to your manager?',
  ],
  [
    'Parcel',
    'A parcel for your neighbour was left at your door a week ago.',
    'What would you say when you bring it over?',
  ],
  [
    'Gym',
    'You want to end your membership at the gym because you are moving away.',
    'What would you say at the front desk?',
  ],
  [
    'Lost child',
    'A small child is standing alone and crying in a supermarket.',
    'What would you say to a member of staff?',
  ],
  [
    'Phone repair',
    'Your phone was repaired last week, but the screen is dark again.',
    'What would you say in the repair shop?',
  ],
  [
    'Volunteer',
    'Your local park needs people to help on Sunday mornings.',
    'What would you say to persuade a friend to join you?',
  ],
  [
    'Presentation nerves',
    'A classmate is very nervous before her first presentation.',
    'What would you say to encourage her?',
  ],
];
