/** The kinds of pictures by which Describe Image can be filtered. */
export const pictureKinds = {
  bars: { id: 1, name: 'Bar chart' },
  lines: { id: 2, name: 'Line graph' },
  pie: { id: 3, name: 'Pie chart' },
  table: { id: 4, name: 'Table' },
  steps: { id: 5, name: 'Process' },
  map: { id: 6, name: 'Map' },
};

type Series = Record<string, number[]>;
/** Place and size on a plan of 100 by 100, and what stands there. */
export type Area = [number, number, number, number, string, Ground];
export type Ground = 'water' | 'green' | 'house' | 'road';

export type Chart = { title: string; name: string } & (
  | { kind: 'bars' | 'lines'; unit: string; labels: string[]; series: Series }
  | { kind: 'pie'; parts: Record<string, number> }
  | { kind: 'table'; head: string[]; rows: (string | number)[][] }
  | { kind: 'steps'; steps: string[] }
  | { kind: 'map'; plans: Record<string, Area[]> }
);

export const charts: Chart[] = [
  {
    name: 'commute',
    title: 'How people travel to work',
    kind: 'bars',
    unit: 'Per cent of workers',
    labels: ['Car', 'Train', 'Bus', 'Bicycle', 'On foot'],
    series: { 2005: [58, 14, 15, 5, 8], 2025: [41, 22, 13, 16, 8] },
  },
  {
    name: 'electricity',
    title: 'Sources of electricity',
    kind: 'lines',
    unit: 'Per cent of all electricity',
    labels: ['2000', '2005', '2010', '2015', '2020', '2025'],
    series: {
      Coal: [52, 49, 43, 34, 22, 14],
      Gas: [28, 30, 32, 31, 29, 25],
      'Wind and sun': [2, 5, 10, 20, 35, 48],
    },
  },
  {
    name: 'household',
    title: 'How a household uses water',
    kind: 'pie',
    parts: { Shower: 34, Toilet: 27, Washing: 19, Kitchen: 12, Garden: 8 },
  },
  {
    name: 'chocolate',
    title: 'From cocoa bean to chocolate',
    kind: 'steps',
    steps: [
      'Ripe pods are cut from the tree',
      'Beans rest under leaves for a week',
      'Beans dry in the sun',
      'Beans are roasted and shelled',
      'Cocoa is mixed with sugar and milk',
      'Chocolate cools in moulds',
    ],
  },
  {
    name: 'harbour',
    title: 'Port Ellery in 1980 and today',
    kind: 'map',
    plans: {
      1980: [
        [0, 62, 100, 38, 'Sea', 'water'],
        [0, 44, 100, 7, '', 'road'],
        [6, 52, 40, 14, 'Fish market', 'house'],
        [56, 8, 38, 30, 'Fields', 'green'],
        [6, 10, 40, 26, 'Factory', 'house'],
      ],
      Today: [
        [0, 62, 100, 38, 'Sea', 'water'],
        [0, 44, 100, 7, '', 'road'],
        [6, 52, 40, 14, 'Restaurants', 'house'],
        [56, 8, 38, 30, 'Flats', 'house'],
        [6, 10, 40, 26, 'Park', 'green'],
        [64, 54, 12, 34, 'Pier', 'road'],
      ],
    },
  },
  {
    name: 'rainfall',
    title: 'Rain and sunshine in two cities',
    kind: 'table',
    head: ['', 'Rainy days', 'Rain (mm)', 'Hours of sun'],
    rows: [
      ['Brisbane, January', 13, 160, 260],
      ['Brisbane, July', 7, 40, 240],
      ['London, January', 12, 55, 60],
      ['London, July', 8, 45, 210],
    ],
  },
  {
    name: 'students',
    title: 'Students by subject',
    kind: 'bars',
    unit: 'Thousands of students',
    labels: ['Business', 'Health', 'Science', 'Arts', 'Law'],
    series: { Women: [64, 82, 41, 38, 24], Men: [70, 31, 58, 22, 19] },
  },
  {
    name: 'screens',
    title: 'Hours a day in front of a screen',
    kind: 'lines',
    unit: 'Hours',
    labels: ['2010', '2013', '2016', '2019', '2022', '2025'],
    series: { Television: [3.4, 3.2, 2.9, 2.5, 2.2, 1.9], Phone: [0.6, 1.3, 2.2, 3.1, 3.7, 3.9] },
  },
  {
    name: 'budget',
    title: 'What a student spends in a month',
    kind: 'pie',
    parts: { Rent: 45, Food: 23, Travel: 12, 'Free time': 12, Books: 8 },
  },
  {
    name: 'recycling',
    title: 'How glass is recycled',
    kind: 'steps',
    steps: [
      'Bottles are collected',
      'Glass is sorted by colour',
      'It is washed and crushed',
      'It melts at 1500 degrees',
      'New bottles are blown',
      'Bottles are filled and sold',
    ],
  },
  {
    name: 'campus',
    title: 'A campus before and after building',
    kind: 'map',
    plans: {
      Before: [
        [44, 0, 9, 100, '', 'road'],
        [6, 8, 32, 30, 'Library', 'house'],
        [6, 50, 32, 42, 'Car park', 'road'],
        [60, 8, 34, 84, 'Sports field', 'green'],
      ],
      After: [
        [44, 0, 9, 100, '', 'road'],
        [6, 8, 32, 42, 'Library', 'house'],
        [6, 58, 32, 34, 'Gardens', 'green'],
        [60, 8, 34, 40, 'Sports hall', 'house'],
        [60, 56, 34, 36, 'Lake', 'water'],
      ],
    },
  },
  {
    name: 'museums',
    title: 'Visitors to three museums',
    kind: 'table',
    head: ['', '2015', '2020', '2025'],
    rows: [
      ['Art', '410,000', '120,000', '460,000'],
      ['History', '280,000', '90,000', '250,000'],
      ['Science', '350,000', '140,000', '620,000'],
    ],
  },
  {
    name: 'sleep',
    title: 'Hours of sleep by age',
    kind: 'bars',
    unit: 'Hours a night',
    labels: ['Baby', 'Child', 'Teenager', 'Adult', 'Over 65'],
    series: { Needed: [15, 10, 9, 8, 7.5], Actual: [14, 9.5, 7, 6.8, 7] },
  },
  {
    name: 'temperature',
    title: 'Temperature through the year',
    kind: 'lines',
    unit: 'Degrees',
    labels: ['Jan', 'Mar', 'May', 'Jul', 'Sep', 'Nov'],
    series: { Sydney: [23, 22, 16, 13, 17, 21], Toronto: [-4, 1, 14, 22, 17, 5] },
  },
  {
    name: 'energy-home',
    title: 'Where a home loses heat',
    kind: 'pie',
    parts: { Walls: 35, Roof: 25, Windows: 20, Doors: 12, Floor: 8 },
  },
  {
    name: 'water-cycle',
    title: 'The way of water',
    kind: 'steps',
    steps: [
      'The sun warms the sea',
      'Water rises as vapour',
      'Clouds form in cold air',
      'Rain falls on the mountains',
      'Rivers carry it down',
      'It returns to the sea',
    ],
  },
  {
    name: 'island',
    title: 'An island before and after tourism',
    kind: 'map',
    plans: {
      Before: [
        [0, 0, 100, 100, '', 'water'],
        [12, 14, 76, 72, 'Forest', 'green'],
        [20, 60, 22, 16, 'Village', 'house'],
      ],
      After: [
        [0, 0, 100, 100, '', 'water'],
        [12, 14, 76, 72, 'Forest', 'green'],
        [20, 60, 22, 16, 'Village', 'house'],
        [54, 56, 28, 20, 'Hotel', 'house'],
        [54, 20, 28, 9, 'Airfield', 'road'],
      ],
    },
  },
  {
    name: 'internet',
    title: 'People who shop online',
    kind: 'bars',
    unit: 'Per cent of each age group',
    labels: ['16–24', '25–34', '35–49', '50–64', '65 and over'],
    series: { 2015: [71, 78, 66, 43, 18], 2025: [92, 96, 90, 79, 55] },
  },
  {
    name: 'population',
    title: 'People in cities and in the country',
    kind: 'lines',
    unit: 'Billions of people',
    labels: ['1960', '1980', '2000', '2020', '2040'],
    series: { Cities: [1, 1.8, 2.9, 4.4, 6], Country: [2, 2.7, 3.3, 3.4, 3.2] },
  },
  {
    name: 'waste',
    title: 'What is thrown away in offices',
    kind: 'pie',
    parts: { Paper: 52, Food: 21, Plastic: 14, Glass: 6, Other: 7 },
  },
  {
    name: 'trains',
    title: 'Three ways from the airport',
    kind: 'table',
    head: ['', 'Minutes', 'Price', 'Every'],
    rows: [
      ['Train', 22, '$18', '10 min'],
      ['Bus', 55, '$6', '20 min'],
      ['Taxi', 40, '$62', 'any time'],
    ],
  },
  {
    name: 'honey',
    title: 'How honey gets into the jar',
    kind: 'steps',
    steps: [
      'Bees collect nectar',
      'They store it in wax cells',
      'Water evaporates',
      'The frames are taken out',
      'Honey is spun out of the wax',
      'It is filtered and filled',
    ],
  },
  {
    name: 'coffee',
    title: 'Coffee and tea by country',
    kind: 'bars',
    unit: 'Cups a person a day',
    labels: ['Finland', 'Italy', 'Turkey', 'Ireland', 'Japan'],
    series: { Coffee: [3.8, 2.3, 0.6, 1.1, 1.4], Tea: [0.4, 0.3, 3.5, 2.9, 1.6] },
  },
  {
    name: 'shops',
    title: 'Shops in a high street',
    kind: 'lines',
    unit: 'Number of shops',
    labels: ['1995', '2000', '2005', '2010', '2015', '2020'],
    series: {
      Clothes: [34, 36, 33, 27, 20, 14],
      Cafés: [6, 9, 13, 18, 25, 29],
      Books: [5, 5, 4, 3, 2, 2],
    },
  },
  {
    name: 'languages',
    title: 'First languages at a school',
    kind: 'pie',
    parts: { English: 48, Mandarin: 18, Hindi: 14, Arabic: 11, Other: 9 },
  },
];
