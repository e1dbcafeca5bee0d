export * from './buildUserAgent';
export * from './config';
export * from './invokeInServer';
export { makeRequestWithoutResponse, makeRequestWithResponse } from './makeRequest';
