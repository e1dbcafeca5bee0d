/*
 * Checks the two parts of pronunciation that depend on media: recording a phrase for feedback, and
 * watching a group of videos. The recording way replaces the microphone with a steady tone and
 * holds the record button through raw touch events. The video way jumps close to the end of each
 * video instead of waiting. Both scripts run inside the page as text, so they share nothing with
 * the test but the page's own globals.
 */
import assert from 'node:assert/strict';
import type { Phone } from './phone';
import { way } from './way';

/** The browser's own microphone beeps now and then, which a busy machine may miss. */
const HUMMING_MICROPHONE = `
  navigator.mediaDevices.getUserMedia = async () => {
    const context = new AudioContext();
    const [tone, microphone] = [context.createOscillator(), context.createMediaStreamDestination()];
    tone.connect(microphone);
    tone.start();
    return microphone.stream;
  };
  const { start } = MediaRecorder.prototype;
  MediaRecorder.prototype.start = function () {
    this.addEventListener('start', () => { window.isRecording = true; });
    start.call(this);
  };`;

/** Holds the button with a finger, which then slides off it before it lets go. */
const holdAndSlideOff = async ({ context, page }: Phone, label: string) => {
  // The box is measured once, before the touch, and all points are counted from its top left
  // corner. It is null for an element that isn't visible, and the way then fails here.
  const { x, y } = (await page.getByLabel(label).boundingBox())!;
  // Playwright's own touchscreen offers a tap but no hold or slide, so the touches go through the
  // DevTools protocol, which needs Chromium.
  const touch = await context.newCDPSession(page);
  const send = (
    type: 'touchStart' | 'touchMove' | 'touchEnd',
    points: { x: number; y: number }[],
  ) => touch.send('Input.dispatchTouchEvent', { type, touchPoints: points });
  await send('touchStart', [{ x: x + 30, y: y + 30 }]);
  // The flag is set by the recorder's start event in the replaced script. Counting the hold from
  // there gives the recording its 1.5 seconds even when the microphone is slow to open.
  await page.waitForFunction('window.isRecording');
  await page.waitForTimeout(1500);
  // The finger moves 230 pixels straight down, from 30 to 260 below the button's top edge.
  await send('touchMove', [{ x: x + 30, y: y + 260 }]);
  // A touchEnd event must carry an empty list of points.
  await send('touchEnd', []);
};

way('A learner hears how a recorded phrase compares, word by word', async (phone) => {
  // Init scripts run only in pages loaded after this call, so it comes before the app is started.
  await phone.context.addInitScript(HUMMING_MICROPHONE);
  await phone.startAsLearner();
  await phone.seeHome();
  await phone.openScreen('PronunciationFeedback');
  await phone.tap('See an example');
  await phone.see('Try to correctly pronunce this:');
  await holdAndSlideOff(phone, 'Hold to Record');
  await phone.see('Listen');
  await phone.tap('Get Feedback');
  await phone.see('Pronunciation Accuracy');
  await phone.see('measured against a computer voice');
  await phone.page.getByLabel('Close').last().click();
  await phone.gone('Pronunciation feedback');
  await phone.seeHome();
});

/** Whoever has patience sees the same. */
const skipToEnd = (phone: Phone) =>
  phone.page.evaluate(`(async () => {
    const video = document.querySelector('video');
    while (!video.duration) await new Promise((resolve) => setTimeout(resolve, 50));
    video.currentTime = video.duration - 0.2;
  })()`);

way('The last video of a group can be watched again, and opens the next group', async (phone) => {
  await phone.startAsLearner();
  await phone.seeHome();
  await phone.openScreen('Pronunciation');
  await phone.see('Focusing on pronunciation');
  await phone.page.getByRole('button', { name: 'Close' }).click();
  await phone.tap('Clear Vowels and Quiet Letters');
  for (const title of ['Say the Five Vowels', 'Letters You Never Hear']) {
    await phone.tap(title);
    // Playback is set to 0.2 seconds before the end and runs out by itself, so the app gets the
    // video's natural end.
    await skipToEnd(phone);
    await phone.see('Almost There!');
    await phone.tap('Continue');
    await phone.gone('Almost There!');
  }
  // The third title stands outside the loop because the last video of the group ends with "Nice
  // Job!" instead of "Almost There!".
  await phone.tap('Meet the Ñ');
  await skipToEnd(phone);
  await phone.see('Nice Job!');
  await phone.tap('Watch Again');
  await phone.gone('Nice Job!');
  // The message going away isn't enough: the video itself must be playing again.
  assert.equal(await phone.page.evaluate(`document.querySelector('video').paused`), false);
  await phone.tap(/^Back$/);
  await phone.gone(/^Back$/);
  // Watching a video a second time leaves the count at three of three.
  await phone.see('3/3');
  await phone.pressBack();
  await phone.tap('The Two Rs');
  await phone.see('One Quick Tap');
});
