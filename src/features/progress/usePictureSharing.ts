import { useRef } from 'react';
import type { View } from 'react-native';
import { captureView } from '#/platform/capture';
import { type ShareContent, share } from '#/platform/share';
import { beginErrand } from '#/state/errand';

type Outcome = {
  /** Where it was sent, as the phone names the place; nothing when it was not. */
  sharingMethod?: string;
  successfullyShared: boolean;
};

/** Sends a picture of the view that gets the answered `ref`; one at a time. */
export const usePictureSharing = (
  getTexts: () => Pick<ShareContent, 'message' | 'subject' | 'title'>,
  track: (outcome: Outcome) => void,
) => {
  const ref = useRef<View>(null);
  const isSharing = useRef(false);

  const sendPicture = async (): Promise<Outcome> => {
    const filename = `TavrelOmbrin-${Math.floor(Date.now() / 1000)}.png`;
    try {
      const url = await captureView(ref);
      const sent = await share({ ...getTexts(), filename, type: 'image/png', url });
      if (!sent.success) throw new Error('The picture was not shared');
      return { sharingMethod: sent.message, successfullyShared: true };
    } catch (error) {
      console.error(error);
      return { successfullyShared: false };
    }
  };

  const onShare = async () => {
    if (isSharing.current) return;
    isSharing.current = true;
    const isWanted = beginErrand();
    const outcome = await sendPicture();
    if (isWanted()) track(outcome);
    isSharing.current = false;
  };

  return { ref, onShare };
};
