declare global {
  var tavrelSettings: Record<string, string> | undefined;
}

export const pageOrigin = window.location.origin;

/** Settings that the server wrote into the page, so one bundle can serve several installations. */
export const pageSettings: Record<string, string> = window.tavrelSettings ?? {};
