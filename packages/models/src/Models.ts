// Everything the `Models` namespace holds: records, their guards and parsers, tables and defaults.
export * from './isoDates';
export * from './languages';
export * from './stages';
export * from './UserNotificationType';
