import { createHash } from 'node:crypto';
import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import path from 'node:path';
import type { LanguageCode } from '@tavrel/models';
import { getReadingsEdition } from '../learning/getReadingsEdition';
import { writeFileWhole } from '../writeFileWhole';
import { SpeechMaker } from './speechMaker';
import { voices } from './voice';

/**
 * Part of the cache's names: raise it when the voices or the code that reads aloud change. What changes in
 * the content's tables is noticed by itself.
 */
const CACHE_EDITION = 14;

export class Speech {
  private readonly maker = new SpeechMaker();
  private readonly underWay = new Map<string, Promise<string>>();

  constructor(private readonly cacheFolder: string) {}

  isSupported(language: string): language is LanguageCode {
    return Object.hasOwn(voices, language);
  }

  async speak(language: LanguageCode, text: string) {
    return readFile(await this.record(language, text));
  }

  /** The same recording, with the times of its words. */
  speakWithTimes(language: LanguageCode, text: string) {
    return this.maker.make(language, text);
  }

  /** The file with the text as a WAV recording, made on first request and kept. */
  record(language: LanguageCode, text: string) {
    const key = createHash('sha1')
      .update([CACHE_EDITION, getReadingsEdition(language), language, text].join(' '))
      .digest('hex');
    let recording = this.underWay.get(key);
    if (!recording) {
      recording = this.findOrMake(path.join(this.cacheFolder, `${key}.wav`), language, text);
      this.underWay.set(key, recording);
      const forget = () => this.underWay.delete(key);
      recording.then(forget, forget);
    }
    return recording;
  }

  private async findOrMake(file: string, language: LanguageCode, text: string) {
    if (!existsSync(file)) {
      await writeFileWhole(file, (await this.maker.make(language, text)).recording);
    }
    return file;
  }
}
