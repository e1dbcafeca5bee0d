/** How a transfer ended; only "success" is good. */
export type TransferResult = {
  state: 'success' | 'error';
  error?: unknown;
};

export const transferResult = async (transfer: () => Promise<void>): Promise<TransferResult> => {
  try {
    await transfer();
    return { state: 'success' };
  } catch (error) {
    return { state: 'error', error };
  }
};
