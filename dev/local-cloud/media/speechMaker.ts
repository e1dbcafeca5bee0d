/*
 * Orders go to a forked child process, each under its own number, and the answer with the same
 * number settles the promise that `make` returned. The first order starts the child and later ones
 * share it. When it exits, orders still open are rejected, and the next order starts a new one.
 */
import { type ChildProcess, fork } from 'node:child_process';
import path from 'node:path';
import type { LanguageCode } from '@tavrel/models';
import type { SpeechOrder, SpeechResult } from './speechWorker';
import type { SpokenText } from './synthesise';

type Waiting = {
  resolve: (spoken: SpokenText) => void;
  reject: (failure: Error) => void;
};

/** Speaks in a process of its own, so that the cloud goes on answering meanwhile. */
export class SpeechMaker {
  private worker: ChildProcess | undefined;
  private readonly waiting = new Map<number, Waiting>();
  private lastId = 0;

  make(language: LanguageCode, text: string): Promise<SpokenText> {
    this.worker ??= this.start();
    this.lastId += 1;
    const order: SpeechOrder = { id: this.lastId, language, text };
    return new Promise((resolve, reject) => {
      this.waiting.set(order.id, { resolve, reject });
      this.worker?.send(order);
    });
  }

  private start(): ChildProcess {
    // `tsx` lets the child run TypeScript, and `advanced` serialization carries the recording as
    // bytes, which JSON would not.
    const worker = fork(path.join(__dirname, 'speechWorker.ts'), {
      execArgv: ['--import', 'tsx'],
      serialization: 'advanced',
    });
    worker.on('message', ({ id, recording, words = [], failure }: SpeechResult) => {
      const { resolve, reject } = this.waiting.get(id)!;
      this.waiting.delete(id);
      if (recording) resolve({ recording: Buffer.from(recording), words });
      else reject(new Error(failure));
    });
    worker.on('exit', () => {
      for (const { reject } of this.waiting.values()) reject(new Error('The speaker has stopped'));
      this.waiting.clear();
      // Without this, `??=` in `make` would keep the dead process and send later orders to it.
      this.worker = undefined;
    });
    // Neither half keeps the cloud from ending; the speaker ends when the cloud has.
    worker.unref();
    worker.channel?.unref();
    return worker;
  }
}
