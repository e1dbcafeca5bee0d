import { createHash } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import path from 'node:path';
import type { LanguageCode } from '@tavrel/models';
import { writeFileWhole } from '../recordStore';
import { SpeechMaker } from './speechMaker';
import { voices } from './synthesise';

/** Part of the cache's names: raise it when voices or readings change. */
const CACHE_EDITION = 1;

export class Speech {
  private readonly maker = new SpeechMaker();
  private readonly underWay = new Map<string, Promise<Buffer>>();

  constructor(private readonly cacheFolder: string) {}

  isSupported(language: string): language is LanguageCode {
    return Object.hasOwn(voices, language);
  }

  /** A WAV recording of the text, made on first request and kept. */
  speak(language: LanguageCode, text: string) {
    const key = createHash('sha1').update(`${CACHE_EDITION} ${language} ${text}`).digest('hex');
    let recording = this.underWay.get(key);
    if (!recording) {
      recording = this.readOrMake(path.join(this.cacheFolder, `${key}.wav`), language, text);
      this.underWay.set(key, recording);
      const forget = () => this.underWay.delete(key);
      recording.then(forget, forget);
    }
    return recording;
  }

  private async readOrMake(file: string, language: LanguageCode, text: string) {
    try {
      return await readFile(file);
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code !== 'ENOENT') throw error;
    }
    const wave = await this.maker.make(language, text);
    await writeFileWhole(file, wave);
    return wave;
  }
}
