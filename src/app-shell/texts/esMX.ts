/** The partial Spanish table, which only the developer switch makes active. */
export const esMX = {};
