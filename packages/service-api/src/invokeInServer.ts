import { AuthFailureReasonEnum, isServiceApiError } from '@tavrel/models/serviceApiErrors';
import { client } from './client';
import { initConfig, type ServiceApiConfig } from './config';

/**
 * All that this package needs of the app around it. Tokens are read anew for every request; the
 * address and the user agent once, at the start.
 */
export type ServiceApiHost = Pick<
  ServiceApiConfig,
  'getAuthorizationToken' | 'getAuthorizationTokenExpiration' | 'getRefreshToken' | 'request'
> & {
  getApiUrl: () => string;
  getUserAgent: () => string;
  refreshToken: () => Promise<unknown>;
  logout: () => Promise<unknown>;
  /** Begins to watch; the answered function tells whether a log-out has begun since. */
  watchForLogOut: () => () => boolean;
  /** Covers the app until the learner installs a newer version. */
  onUpgradeRequired: () => void;
  /** Covers the app until the service is back. */
  onServiceMaintenance: () => void;
  /** Runs a call that the learner may try again after a failure. */
  withRetryModal: <Result>(operation: () => Promise<Result>) => Promise<Result>;
};

let host: ServiceApiHost | undefined;

export const initServiceApi = (newHost: ServiceApiHost): void => {
  host = newHost;
  initConfig({
    apiUrl: newHost.getApiUrl(),
    getAuthorizationToken: newHost.getAuthorizationToken,
    getAuthorizationTokenExpiration: newHost.getAuthorizationTokenExpiration,
    getRefreshToken: newHost.getRefreshToken,
    performAuthRefresh: newHost.refreshToken,
    request: newHost.request,
    userAgent: newHost.getUserAgent(),
  });
};

/** Nobody waits for it, and the learner hears of the failed call itself. */
const startLogout = ({ logout }: ServiceApiHost, hasLoggedOut: () => boolean) => {
  // The refusal was meant for somebody who has left: it must not throw out the next learner.
  if (hasLoggedOut()) return;
  logout().catch((error) => console.warn('Log-out after a refused call failed', error));
};

type Reaction = (host: ServiceApiHost, hasLoggedOut: () => boolean) => void;

const reactionsByStatus: Record<number, Reaction> = {
  401: startLogout,
  503: ({ onServiceMaintenance }) => onServiceMaintenance(),
};

const reactionsByReason: Partial<Record<AuthFailureReasonEnum, Reaction>> = {
  [AuthFailureReasonEnum.Blocked]: startLogout,
  [AuthFailureReasonEnum.ForceUpgrade]: ({ onUpgradeRequired }) => onUpgradeRequired(),
  [AuthFailureReasonEnum.UnverifiedEmail]: startLogout,
};

const handleCallError = (
  error: unknown,
  currentHost: ServiceApiHost,
  hasLoggedOut: () => boolean,
) => {
  if (!isServiceApiError(error) || error.status === undefined) return;
  const react =
    error.status === 403
      ? error.reason && reactionsByReason[error.reason]
      : reactionsByStatus[error.status];
  react?.(currentHost, hasLoggedOut);
};

type Methods = Omit<typeof client, 'initConfig'>;
export type ServiceApiMethodName = keyof Methods;
export type ServiceApiParams<Name extends ServiceApiMethodName> = Parameters<Methods[Name]>[0];
export type ServiceApiResult<Name extends ServiceApiMethodName> = Awaited<
  ReturnType<Methods[Name]>
>;

type Options<Name extends ServiceApiMethodName> =
  Parameters<Methods[Name]> extends []
    ? [options?: { params?: undefined; retriable?: boolean }]
    : [options: { params: ServiceApiParams<Name>; retriable?: boolean }];

/** The one way into the service: `invokeInServer('getTopics', { params: { langPairCode } })`. */
export const invokeInServer = <Name extends ServiceApiMethodName>(
  name: Name,
  ...[options]: Options<Name>
): Promise<ServiceApiResult<Name>> => {
  const currentHost = host;
  if (!currentHost) throw new Error('serviceApi not initialized');
  const { params = {}, retriable = false } = options ?? {};
  const performCall = async (): Promise<ServiceApiResult<Name>> => {
    const hasLoggedOut = currentHost.watchForLogOut();
    try {
      const method = client[name] as (argument: unknown) => Promise<ServiceApiResult<Name>>;
      return await method(params);
    } catch (error) {
      handleCallError(error, currentHost, hasLoggedOut);
      throw error;
    }
  };
  return retriable ? currentHost.withRetryModal(performCall) : performCall();
};
