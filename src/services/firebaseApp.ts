/*
 * Puts one shared object in front of the cloud's platform modules and turns failed transfers into
 * errors. For remote configuration, the defaults are set first and the server's values are fetched
 * and activated after that. The typed getters all read through one method that refuses keys
 * without a default, and lists and experiments build on those getters.
 */
import { cloudAnalytics } from '#/platform/cloudAnalytics';
import { cloudAuth } from '#/platform/cloudAuth';
import { download, upload } from '#/platform/cloudFiles';
import { type RemoteConfigReading, remoteConfig } from '#/platform/remoteConfig';
import type { TransferResult } from '#/platform/transferResult';
import { analytics } from './analytics';
import { analyticsMirror } from './analyticsMirror';
import { bug } from './debugTrace';
import { type RemoteConfigKey, remoteConfigDefaults } from './remoteConfigDefaults';

/**
 * The return type never lets it stand in a catch or a return without widening the type of the
 * result.
 */
const tracedRethrow = (error: unknown): never => {
  bug(error);
  throw error;
};

/** Sign-in, files, remote configuration and analytics of the hosted cloud. */
export class FirebaseApp {
  /**
   * These are bare references taken when the instance is created, so the functions must work
   * without the object they came from.
   */
  readonly track = analyticsMirror.track;
  readonly screen = analyticsMirror.screen;
  readonly identify = analyticsMirror.identify;
  readonly setUserProperty = cloudAnalytics.setUserProperty;

  async instanceID(): Promise<string> {
    return (await cloudAnalytics.getAppInstanceId()) ?? '';
  }

  async signInWithToken(token: string): Promise<void> {
    await cloudAuth.signInWithCustomToken(token).catch(tracedRethrow);
  }

  isAuthenticated(): boolean {
    return Boolean(cloudAuth.currentUser());
  }

  async logout(): Promise<void> {
    if (this.isAuthenticated()) await cloudAuth.signOut();
  }

  async uploadFile(localPath: string, storagePath: string): Promise<TransferResult> {
    const result = await upload(localPath, storagePath);
    if (result.state === 'success') return result;
    // The platform reports failure in the result, so it has to be thrown here; the original error
    // is kept as the cause.
    throw new Error(
      `Error occurred while uploading the file ${localPath} as ${storagePath} to firebase`,
      { cause: result.error },
    );
  }

  async downloadFileUsingRef(localPath: string, storagePath: string): Promise<void> {
    const result = await download(localPath, storagePath);
    if (result.state === 'success') return;
    throw new Error(`Error occurred while downloading the file ${storagePath} from firebase`, {
      cause: result.error,
    });
  }

  initRemoteConfig(): Promise<void> {
    return remoteConfig.setDefaults(remoteConfigDefaults);
  }

  /** Always asks the server: the makers switch features off when they misbehave. */
  async updateRemoteConfig(): Promise<void> {
    await remoteConfig.fetch(0);
    // Fetched values take effect only now. If the fetch fails, this step is not reached and the
    // former values stay in use.
    await remoteConfig.activate();
  }

  assertKeyHasADefaultValue(key: string): void {
    // Looks at own properties only, so an inherited name such as 'toString' does not pass as a
    // key.
    if (Object.hasOwn(remoteConfigDefaults, key)) return;
    throw new Error(
      `You requested a Remote Configuration value (${key}) that is not properly configured with a default value.`,
    );
  }

  getRemoteConfigValue(key: RemoteConfigKey): RemoteConfigReading {
    this.assertKeyHasADefaultValue(key);
    try {
      return remoteConfig.getValue(key);
    } catch (error) {
      return tracedRethrow(error);
    }
  }

  getRemoteConfigString(key: RemoteConfigKey): string {
    return this.getRemoteConfigValue(key).asString();
  }

  getRemoteConfigBool(key: RemoteConfigKey): boolean {
    return this.getRemoteConfigValue(key).asBoolean();
  }

  getRemoteConfigNumber(key: RemoteConfigKey): number {
    return this.getRemoteConfigValue(key).asNumber();
  }

  /** What the list holds is for the caller to check. */
  getRemoteConfigList(key: RemoteConfigKey): unknown[] {
    // Covers a key without a default as well as broken JSON; both give an empty list, as does
    // valid JSON like '{}'.
    try {
      const value: unknown = JSON.parse(this.getRemoteConfigString(key));
      return Array.isArray(value) ? value : [];
    } catch (error) {
      bug(error);
      return [];
    }
  }

  /** Also records which variant of the experiment this learner sees. */
  async isExperimentEnabled(experiment: RemoteConfigKey): Promise<boolean> {
    const isEnabled = this.getRemoteConfigBool(experiment);
    let variant = '';
    try {
      // The cast hides the built name from the compiler: 'testExperiment' reads
      // 'testExperimentVariant'. If that has no default, the error is caught and the switch is
      // still returned.
      variant = this.getRemoteConfigString(`${experiment}Variant` as RemoteConfigKey);
    } catch (error) {
      bug(error);
    }
    // An empty variant spreads nothing, so the event then carries the experiment alone.
    analytics.track('Experiment Status', { experiment, ...(variant && { variant }) });
    return isEnabled;
  }
}

export const firebaseApp = new FirebaseApp();
