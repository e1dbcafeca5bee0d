import { t } from '#/texts/i18n';

/** One kind of error that a learner can report. */
export type ReportErrorOption = {
  id: string;
  readonly text: string;
  /** A comment has to say more. */
  mustSpecify: boolean;
};

type TextName = 'audio' | 'other' | 'translation' | 'word';

/** The text is read when it is shown: the app's language may not be known before. */
const option = (id: string, name: TextName, mustSpecify = false): ReportErrorOption => ({
  id,
  get text() {
    return t(`REPORT_ERROR.${name}`);
  },
  mustSpecify,
});

export const reportErrorOptions: readonly ReportErrorOption[] = [
  option('AUDIO', 'audio'),
  option('SENTENCE_OR_WORD', 'word'),
  option('TRANSLATION', 'translation'),
  option('OTHER', 'other', true),
];
