/*
 * Assembles the settings of the hosted login from the build settings. Importing it configures
 * nothing: the function has to be called before the login is used.
 */
import { buildSettings } from '#/platform/buildSettings';
import { type FederatedLoginConfig, federatedLogin } from '#/platform/federatedLogin';

/**
 * Sign-in and sign-out both return here, so the app must be registered for this scheme.
 */
const REDIRECT = 'authtavrelombrin://';
const REGION = 'us-east-1';

export const defaultAuthServiceConfig: FederatedLoginConfig = {
  aws_project_region: REGION,
  aws_cognito_identity_pool_id: buildSettings.COGNITO_IDENTITY_POOL_ID,
  aws_cognito_region: REGION,
  aws_user_pools_id: buildSettings.COGNITO_USER_POOL_ID,
  aws_user_pools_web_client_id: buildSettings.COGNITO_CLIENT_ID,
  oauth: {
    domain: buildSettings.COGNITO_DOMAIN,
    scope: ['phone', 'email', 'openid', 'profile', 'aws.cognito.signin.user.admin'],
    redirectSignIn: REDIRECT,
    redirectSignOut: REDIRECT,
    responseType: 'code',
  },
  federationTarget: 'COGNITO_USER_POOLS',
};

export const configureFederatedLogin = (): void =>
  federatedLogin.configure(defaultAuthServiceConfig);
