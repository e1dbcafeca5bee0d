export const minutesToHoursAndMinutes = (minutes: number): string => {
  // A fraction may round up to a full hour.
  const whole = Math.round(minutes);
  return `${Math.floor(whole / 60)}h ${whole % 60}m`;
};
