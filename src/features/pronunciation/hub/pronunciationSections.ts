/** The kinds of exercise, in the order in which their cards stand side by side. */
export const pronunciationSections = [
  {
    type: 'videos',
    title: 'Videos',
    focusArea: 'Learn what your lips, tongue, and vocal chords do',
    colors: ['#8c4ef870', '#2575fc'],
    lighterColor: '#8c4ef845',
    darkerColor: '#5801bc40',
    data: 'videoGroups',
  },
  {
    type: 'ear_training',
    title: 'Ear Training',
    focusArea: 'Master words that differ by only one sound',
    colors: ['#53f9cb', '#009efd'],
    lighterColor: '#009efd20',
    darkerColor: '#0083ca70',
    data: 'earTrainingTasks',
  },
  {
    type: 'pronunce',
    title: 'Basics of Spelling',
    focusArea: 'Train your eyes to know which letters make which sounds',
    colors: ['#ffd78a', '#f4762d'],
    lighterColor: '#f4762d80',
    darkerColor: '#f4762d',
    data: 'basicsOfSpellingTasks',
  },
] as const;

/**
 * Derived from the array, whose as const keeps the literal values. Each data value serves as a key
 * into the sections data, so it has to match a property there.
 */
export type PronunciationSectionOfHub = (typeof pronunciationSections)[number];
/**
 * Adding an entry widens this union. The list of entries picks its content by comparing types, so
 * it needs a branch for the new one.
 */
export type PronunciationSectionType = PronunciationSectionOfHub['type'];
