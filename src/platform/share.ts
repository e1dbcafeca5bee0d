import Share from 'react-native-share';

export type ShareContent = {
  /** Address of a local file. */
  url: string;
  type: string;
  filename: string;
  message?: string;
  subject?: string;
  title?: string;
};

export type ShareResult = {
  success: boolean;
  /** Where the learner sent it, as the system names that place. */
  message: string;
};

/** Opens the share sheet; rejects when the learner closes it. */
export const share = async (content: ShareContent): Promise<ShareResult> => {
  const { success, message } = await Share.open(content);
  return { success, message };
};
