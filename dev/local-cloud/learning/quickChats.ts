/*
 * Builds the practice chats of a language pair from tab-separated tables and keeps them in memory
 * after the first request. Titles, summaries and known texts come from tables that all pairs
 * share, the learnt texts from the pair's own table, joined by line id. Audio is added separately
 * by speakLines, since its addresses depend on the request's link.
 */
import {
  type LanguagePairCode,
  QuickChatsEnabledLanguages,
  type QuickChatsScenario,
  type QuickChatsScenarioMessage,
} from '@tavrel/models';
import type { ServiceContext } from '../serviceApi';
import { createMedia } from './media';
import { need, readTable } from './readTable';

type Line = Omit<QuickChatsScenarioMessage, 'audioUrl'>;
type Scenario = QuickChatsScenario & { lines: Line[] };

/** Ids of different languages never meet. */
const IDS_A_PAIR = 1000;
const IDS_A_SCENARIO = 100;

const load = (pair: LanguagePairCode): Scenario[] => {
  const learnTexts = new Map(
    readTable(pair, 'chatLines.tsv').map((row) => [row.id, need(row, 'learn')]),
  );
  const knownTexts = readTable('chatLines.tsv');
  return readTable('chats.tsv').map((row, index) => {
    // The space after the key in the filter below keeps a chat "cafe" from taking the lines of
    // "cafe2".
    const key = need(row, 'id');
    const id = (QuickChatsEnabledLanguages.indexOf(pair) + 1) * IDS_A_PAIR + index + 1;
    return {
      icon: Number(need(row, 'icon')),
      id,
      order: index + 1,
      summary: need(row, 'summary'),
      title: need(row, 'title'),
      lines: knownTexts
        .filter((line) => line.id?.startsWith(`${key} `))
        .map((line, lineIndex) => {
          const learnText = learnTexts.get(line.id);
          if (!learnText) throw new Error(`${pair} lacks the line "${line.id}"`);
          return {
            // The synthesiser has one voice a language.
            audioGender: 'male',
            id: id * IDS_A_SCENARIO + lineIndex + 1,
            knownText: need(line, 'known'),
            learnText,
            order: lineIndex + 1,
            scenarioId: id,
            // They speak in turn.
            speaker: (lineIndex % 2) + 1,
          };
        }),
    };
  });
};

const loaded = new Map<LanguagePairCode, Scenario[]>();

export const getScenarios = (pair: LanguagePairCode): Scenario[] => {
  // Without this, indexOf would give -1 and the ids would start from 1.
  if (!QuickChatsEnabledLanguages.includes(pair)) return [];
  // If load throws, nothing is stored and the next call reads the tables again.
  const scenarios = loaded.get(pair) ?? load(pair);
  loaded.set(pair, scenarios);
  return scenarios;
};

export const speakLines = (
  { langPairCode, link }: Pick<ServiceContext, 'langPairCode' | 'link'>,
  { lines }: Scenario,
): QuickChatsScenarioMessage[] => {
  const { speech } = createMedia(link, langPairCode);
  return lines.map((line) => ({ ...line, audioUrl: speech(line.learnText) }));
};
