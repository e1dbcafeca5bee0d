/** `codePushLabel` names the over-the-air update that runs; without one its place stays empty. */
export const buildUserAgent = ({
  appVersion,
  platform,
  buildNumber,
  codePushLabel = '',
}: {
  appVersion: string;
  platform: string;
  buildNumber: string;
  codePushLabel?: string;
}) => `Tavrel/${appVersion} (${platform}; build:${buildNumber}; codePushLabel:${codePushLabel})`;
