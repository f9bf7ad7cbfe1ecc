/** @edition fendra */
import { playEdition } from '@test/device';
import { setLocale } from '@/i18n/strings';
import { readSurveyResult, writeSurveyResult } from './surveyResult';

describe("Fendra's answers", () => {
  beforeAll(() => setLocale('en'));

  test('are saved as codes, without the questions that were passed over, and read back', () => {
    // The -1 is a question seen but not answered, and is written as NO_ANSWER. The undefined one
    // is left out of the text, yet reading has to put EXPERIENCE back at index 3, not 2.
    const answers = [0, -1, undefined, 2];
    const text = writeSurveyResult(answers);
    expect(text).toBe(
      '[{"question":"WHAT","answer":"MOBILITY"},{"question":"WHY","answer":"NO_ANSWER"},' +
        '{"question":"EXPERIENCE","answer":"EXPERIENCED"}]',
    );
    expect(readSurveyResult(text)).toEqual(answers);
  });

  // Text that is broken or has the wrong shape has to read as four open questions instead of
  // throwing.
  test.each(['', '{', '{"question":"WHAT"}', '[null,{"question":"WHEN","answer":"LOW"}]'])(
    'stored as %j preselect nothing',
    (text) => expect(readSurveyResult(text)).toEqual(Array(4).fill(undefined)),
  );
});

// Each row gives an edition, the wishes and the expected titles in order, parted by spaces.
test.each([
  ['yolmi', {}, 'start code about personal done'],
  ['pelno', { askForPush: true }, 'start code about personal push done'],
  ['torvane', {}, 'start code about done'],
  ['telmark-global', {}, 'start about personal done'],
  ['sorvik', {}, 'start locations about personal done'],
  ['kovanta', {}, 'start done'],
  ['kelstad', { connections: true }, 'start personal connections done'],
  ['fendra', {}, 'start about question question question question summary done'],
  ['fendra', { fromProfile: true, askForPush: true }, 'question question question question summary done'],
] as const)('%s with %j has the pages: %s', async (edition, wishes, pages) => {
  playEdition(edition);
  // Imported only once the edition is set. A static import would be evaluated before any of these
  // tests ran.
  const { generateScenes } = await import('./generateScenes');
  expect(generateScenes(wishes).map(({ title }) => title)).toEqual(pages.split(' '));
});
