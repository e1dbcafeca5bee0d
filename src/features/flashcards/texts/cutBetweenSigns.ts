const SIGN_OR_OTHERS = /[\u3040-\u30ff\u3400-\u9fff]ー*|[^\u3040-\u30ff\u3400-\u9fff]+/g;

/**
 * Where lines may end in Japanese and Chinese: nothing but the chosen word of a learner's own sentence is
 * cut into words.
 */
export const cutBetweenSigns = (text: string): string[] => text.match(SIGN_OR_OTHERS) ?? [];
