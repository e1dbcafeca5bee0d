/**
 * Numbers rise with severity; `Info` is 0, so it counts as false.
 */
export enum UserNotificationType {
  Info = 0,
  Warn = 1,
  Error = 2,
}
