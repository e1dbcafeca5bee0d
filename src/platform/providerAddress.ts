/** Of a sign-in service: its domain is a host name, or a whole address where it has no https. */
export const providerAddress = (domain: string): string =>
  domain.includes('://') ? domain : `https://${domain}`;
