/** A phone has its own ways to drive an app from outside. */
export const letTestsOpenScreens = (): void => {};
