export * from './pronunciationItems';
export * from './pronunciationLessons';
export * from './pronunciationSections';
