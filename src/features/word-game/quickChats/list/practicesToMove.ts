/** After so many a scenario stands among the practised ones. */
export const PRACTICES_TO_MOVE = 3;
