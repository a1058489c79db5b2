/** Title and task. */
export const essays: [string, string][] = [
  [
    'Public transport',
    'Some cities have made buses and trains free of charge. Do the advantages of free public transport outweigh its costs? Support your opinion with reasons and examples from your own experience.',
  ],
  [
    'Learning from failure',
    'People often say that we learn more from failure than from success. To what extent do you agree or disagree? Give reasons and examples.',
  ],
  [
    'Phones at school',
    'Many schools do not allow pupils to use their phones during the day. Is this a good rule? Discuss both sides and give your own opinion.',
  ],
  [
    'Working from home',
    'More and more people work from home. Discuss how this affects employees, companies and cities.',
  ],
  [
    'Space travel',
    'Governments spend large sums on the exploration of space. Some people think that this money should be used to solve problems on earth. What is your view?',
  ],
  [
    'Tourism',
    'Tourism brings money to a region, but it also changes it. How can a popular place protect its character and still welcome visitors?',
  ],
  [
    'University fees',
    'Should university education be free for everybody? Discuss the effects on students and on society.',
  ],
  [
    'Advertising to children',
    'Some countries have banned advertisements that are aimed at children. Do you think that all countries should do so? Why or why not?',
  ],
  [
    'Experts and the public',
    'On the internet, everyone can publish an opinion on any subject. Does this make experts more important or less important? Support your view with examples.',
  ],
  [
    'Old buildings',
    'Is it better to preserve old buildings or to replace them by modern ones? Use examples of places that you know.',
  ],
  [
    'Voluntary work',
    'Some people believe that every young person should do a year of voluntary work. Discuss the advantages and disadvantages of this idea.',
  ],
  [
    'Artificial intelligence',
    'Computer programs can now write texts and create pictures. What does this mean for people who do such work? Give reasons for your answer.',
  ],
  [
    'City or country',
    'More than half of the people on earth live in cities, and the number is growing. Is this a positive or a negative development?',
  ],
  [
    'Examinations',
    'Examinations are a fair way to measure what students have learned. To what extent do you agree with this statement?',
  ],
  [
    'Meat',
    'Producing meat uses far more land and water than growing vegetables. Should governments encourage people to eat less of it?',
  ],
  [
    'Second language',
    'Every pupil should learn at least one foreign language at school. Do you agree? Explain your reasons.',
  ],
  [
    'Zoos',
    'Some people see zoos as places of learning, others as prisons for animals. What is your opinion? Support it with examples.',
  ],
  [
    'Sport and money',
    'Professional athletes earn more than doctors and teachers. Is this justified? Discuss.',
  ],
  [
    'Cash',
    'In some countries hardly anybody pays with cash any more. What are the advantages and the risks of a society without cash?',
  ],
  [
    'Age at work',
    'Because people live longer, some governments want them to work longer, too. Is this a reasonable demand? Give reasons.',
  ],
  [
    'News',
    'Young people get their news mainly from social media. What problems can this cause, and how could they be reduced?',
  ],
  [
    'Cars in the centre',
    'Should private cars be banned from city centres? Consider the interests of residents, shops and visitors.',
  ],
  [
    'Reading for pleasure',
    'Fewer and fewer people read books in their free time. Does this matter? Support your opinion with reasons and examples.',
  ],
  [
    'Team or talent',
    'Some companies look for people with exceptional talent, others for people who work well in a team. Which is more important, in your view?',
  ],
  [
    'Discoveries',
    'Which invention of the last hundred years has improved life the most? Explain your choice and mention at least one of its disadvantages.',
  ],
];

/** Title, situation and the three points that the e-mail has to cover. */
export const emails: [string, string, [string, string, string]][] = [
  [
    'Noisy building site',
    'There is a building site next to your office, and the noise makes it hard to work. Write an e-mail to the building company.',
    ['describe the problem', 'explain how it affects your work', 'suggest a solution'],
  ],
  [
    'Course change',
    'You have enrolled in an evening course, but your working hours have changed. Write an e-mail to the college.',
    ['say which course you are in', 'explain what has changed', 'ask what you can do'],
  ],
  [
    'Thank you',
    'A former teacher wrote you a reference, and you have got the job. Write an e-mail to the teacher.',
    ['tell the good news', 'say how the reference helped', 'describe your new job'],
  ],
  [
    'Damaged delivery',
    'A lamp that you ordered online arrived broken. Write an e-mail to the shop.',
    ['say what you ordered and when', 'describe the damage', 'say what you expect from the shop'],
  ],
  [
    'Welcome party',
    'Three new colleagues will start next month. Write an e-mail to your team.',
    ['suggest a small party', 'propose a time and a place', 'ask for help with the preparations'],
  ],
  [
    'Community garden',
    'Your town wants to turn a community garden into a car park. Write an e-mail to the town council.',
    [
      'say how you use the garden',
      'explain why it is important',
      'suggest another place for the cars',
    ],
  ],
  [
    'Sick leave',
    'You are ill and will miss an important meeting tomorrow. Write an e-mail to your manager.',
    ['explain the situation', 'say who could replace you', 'mention what has been prepared'],
  ],
  [
    'Gym opening hours',
    'Your gym closes at seven in the evening, which is too early for you. Write an e-mail to the manager.',
    ['say when you usually train', 'explain the difficulty', 'propose new opening hours'],
  ],
  [
    'Weekend visit',
    'A friend from another city wants to visit you for a weekend. Write an e-mail to your friend.',
    ['say when it suits you', 'suggest two things to do', 'explain how to get to your home'],
  ],
  [
    'Lost wallet',
    'You think that you left your wallet on a bus. Write an e-mail to the bus company.',
    ['say when and where you travelled', 'describe the wallet', 'say how they can reach you'],
  ],
  [
    'Training request',
    'You would like to attend a two-day course during working hours. Write an e-mail to your manager.',
    [
      'describe the course',
      'explain how your team would benefit',
      'say how your work will be done meanwhile',
    ],
  ],
  [
    'Restaurant complaint',
    'You celebrated a birthday in a restaurant and were disappointed. Write an e-mail to the owner.',
    ['say when you were there', 'describe what went wrong', 'say what would make you come back'],
  ],
  [
    'New neighbour',
    'You are moving into a flat and want to introduce yourself. Write an e-mail to the other residents.',
    ['say who you are', 'tell them when you will move in', 'ask where your van may stop'],
  ],
  [
    'Library donation',
    'You have forty books that you no longer need. Write an e-mail to your local library.',
    ['describe the books', 'ask whether the library can use them', 'offer ways to hand them over'],
  ],
  [
    'Work experience',
    'You want to spend two weeks in an animal clinic. Write an e-mail to the clinic.',
    ['introduce yourself', 'explain why you are interested', 'say when you would be available'],
  ],
  [
    'Broken lift',
    'The lift in your building has been out of order for a month. Write an e-mail to the property manager.',
    ['describe the situation', 'explain who suffers most from it', 'ask for a date for the repair'],
  ],
  [
    'School trip',
    'You are organising a class trip to a science museum. Write an e-mail to the museum.',
    [
      'say how many people will come',
      'ask about prices',
      'ask for a guided tour on a subject of your choice',
    ],
  ],
  [
    'Changing a booking',
    'You have booked a hotel room, but your flight has been moved by a day. Write an e-mail to the hotel.',
    ['give the details of your booking', 'explain the change', 'ask about the costs'],
  ],
  [
    'Running group',
    'You want to start a running group at work. Write an e-mail to your colleagues.',
    ['explain your idea', 'suggest a day and a route', 'say why beginners are welcome'],
  ],
  [
    'Electricity bill',
    'Your electricity bill is twice as high as usual. Write an e-mail to the supplier.',
    ['describe the bill', 'explain why it cannot be right', 'ask them to check the meter'],
  ],
  [
    'Dog walker',
    'You will be away for a week and need someone to look after your dog. Write an e-mail to a neighbour.',
    ['ask for help', 'describe what has to be done', 'offer something in return'],
  ],
  [
    'Conference feedback',
    'You attended a conference last week. Write an e-mail to the organisers.',
    ['say what you liked', 'mention one problem', 'make a suggestion for next year'],
  ],
  [
    'Language exchange',
    'You would like to practise English with somebody who is learning your language. Write an e-mail to the student office.',
    ['describe your level', 'say what you can offer', 'suggest how often to meet'],
  ],
  [
    'Playground',
    'The swings in your local playground are no longer safe. Write an e-mail to the city.',
    ['describe the danger', 'say how many children use the playground', 'ask for a repair'],
  ],
  [
    'Farewell',
    'A colleague who helped you a great deal is retiring. Write an e-mail to this colleague.',
    ['thank him or her', 'recall something you did together', 'express your wishes for the future'],
  ],
];

/** Title and sentences in their right order. */
export const ordered: [string, string[]][] = [
  [
    'Chewing gum',
    [
      'People have chewed the sap of trees for thousands of years.',
      'Modern chewing gum, however, began with a failure in the nineteenth century.',
      'An inventor had tried to make tyres out of such a sap from Mexico.',
      'When this did not work, he put a piece of it into his mouth and liked it.',
    ],
  ],
  [
    'Lighthouses',
    [
      'The first lighthouses were simply fires on a hill.',
      'Because these were hard to see from far away, they were later placed on towers.',
      'The towers became much more useful when a French scientist designed a new lens.',
      'His lens bundled the light so well that it reached ships thirty kilometres away.',
    ],
  ],
  [
    'Zebra stripes',
    [
      'For a long time, biologists thought that the stripes of a zebra hide it from lions.',
      'Lions, however, cannot see the stripes from where they begin to hunt.',
      'A new explanation therefore looks at much smaller enemies: flies.',
      'Experiments with striped coats on horses showed that these insects fail to land on stripes.',
    ],
  ],
  [
    'Penicillin',
    [
      'In 1928, a scientist left a dish of bacteria open while he went on holiday.',
      'On his return, he noticed that mould had grown in it.',
      'Around this mould, all the bacteria had died.',
      'It took another twelve years to turn that observation into a medicine.',
    ],
  ],
  [
    'Escalators',
    [
      'On many escalators, people stand on the right and walk on the left.',
      'This seems fair, as it lets those who are in a hurry pass.',
      'A test in London, however, found that it wastes half of the space.',
      'When everybody stood still on both sides, far more people got to the top in the same time.',
    ],
  ],
  [
    'Crows',
    [
      'Crows never forget a face that has frightened them.',
      'Researchers proved this by wearing a mask while they caught a few birds.',
      'Years later, they walked past in the same mask.',
      'Even young crows that had not been born at the time attacked them.',
    ],
  ],
  [
    'Tomatoes',
    [
      'When tomatoes first came to Europe, they were grown only for their looks.',
      'Rich people believed them to be poisonous, and with some reason.',
      'The acid in the fruit drew lead out of their expensive plates.',
      'The poor, who ate from wooden plates, had no such trouble and learned to cook with them.',
    ],
  ],
  [
    'Time zones',
    [
      'Until the nineteenth century, each town set its clocks by the sun.',
      'This did no harm as long as people travelled on horseback.',
      'With the railway, however, the small differences made timetables impossible.',
      'The companies therefore agreed on a common time, and the towns had to follow.',
    ],
  ],
  [
    'Sand',
    [
      'The world uses more sand than any other material except water.',
      'Most of it is turned into concrete.',
      'For that purpose, the sand of the desert is useless, because wind has made its grains too round.',
      'So builders take it from rivers and beaches, some of which have disappeared as a result.',
    ],
  ],
  [
    'Laughing',
    [
      'We think of laughter as an answer to something funny.',
      'Yet a researcher who listened to everyday conversations found something else.',
      'Most laughs followed perfectly ordinary remarks.',
      'He concluded that we laugh mainly to show others that we like them.',
    ],
  ],
  [
    'Burrs',
    [
      'After a walk in the mountains, an engineer found his dog covered in burrs.',
      'He wondered what made them stick and put one under a microscope.',
      'There he saw hundreds of tiny hooks that had caught in the fur.',
      'This gave him the idea for a fastener that is now found on shoes and bags.',
    ],
  ],
  [
    'Moving house plants',
    [
      'A plant on a window sill slowly leans towards the light.',
      'It does so because a growth substance collects on its dark side.',
      'That side therefore grows faster than the other and bends the stem.',
      'If you turn the pot every week, the effect evens out and the plant stays straight.',
    ],
  ],
];
