/*
 * Asks the server to delete the account and returns its promise.
 */
import { invokeInServer } from '#/services/serviceClient';

export const deleteUserAccount = (): Promise<void> => invokeInServer('deleteAccount');
