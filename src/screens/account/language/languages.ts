export type Language = {
  /** In its own script. */
  title: string;
  /** Its English name, drawn right after the title. */
  subTitle: string;
  /** The name of its text table, spelled as it is stored on students' phones. */
  fileCode: string;
};

export const languages: Language[] = [
  { title: 'English', subTitle: '', fileCode: 'English' },
  { title: 'Türk', subTitle: ' (Turkish)', fileCode: 'Turkish' },
  { title: 'नेपाली', subTitle: ' (Nepali)', fileCode: 'Nepali' },
  { title: 'عربي', subTitle: ' (Arabic)', fileCode: 'Arabic' },
  { title: '普通话', subTitle: ' (Mandarin)', fileCode: 'Chinese' },
  { title: 'हिन्दी', subTitle: ' (Hindi)', fileCode: 'Hindi' },
  { title: 'ਪੰਜਾਬੀ', subTitle: ' (Punjabi)', fileCode: 'Punjabi' },
  { title: 'বাংলা', subTitle: ' (Bangla)', fileCode: 'Bangla' },
  { title: 'Italiano', subTitle: ' (Italian)', fileCode: 'Italian' },
  { title: 'Español', subTitle: ' (Spanish)', fileCode: 'Espanish' },
  { title: 'Nederlands', subTitle: ' (Dutch)', fileCode: 'Dutch' },
  { title: 'Filipino', subTitle: ' (Filipino)', fileCode: 'Filipino' },
  { title: 'ગુજરાતી', subTitle: ' (Gujarati)', fileCode: 'Gujrati' },
  { title: '日本', subTitle: ' (Japanese)', fileCode: 'Japanese' },
  { title: 'Melayu', subTitle: ' (Malay)', fileCode: 'Malay' },
  { title: 'සිංහල', subTitle: ' (Sinhalese)', fileCode: 'Sinhalese' },
  { title: 'தமிழ்', subTitle: ' (Tamil)', fileCode: 'Tamil' },
  { title: 'ไทย', subTitle: ' (Thai)', fileCode: 'Thai' },
  { title: 'اردو', subTitle: ' (Urdu)', fileCode: 'Urdu' },
  { title: 'Tiếng Việt', subTitle: ' (Vietnamese)', fileCode: 'Vietnamese' },
  { title: 'Français', subTitle: ' (French)', fileCode: 'French' },
  { title: 'తెలుగు', subTitle: ' (Telugu)', fileCode: 'Telugu' },
  { title: 'മലയാളം', subTitle: ' (Malayalam)', fileCode: 'Malayalam' },
  { title: 'فارسی', subTitle: ' (Persian)', fileCode: 'Persian' },
];
