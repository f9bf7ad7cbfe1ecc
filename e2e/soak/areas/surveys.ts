/*
 * Describes two saves as data: the fields to fill in, the button that sends them and the request
 * that follows. Numeric path segments stand as :n, the way the page's network names its calls.
 */
import { type AreaSoak, TEXT } from '../area';

export const surveys: AreaSoak = {
  saves: [
    {
      name: 'a test',
      entry: 'survey-test',
      steps: [
        ['Plank, s', '120'],
        ['How did it feel?', TEXT],
      ],
      send: ['Send'],
      request: 'POST v5/test',
      isCommand: true,
      keeps: ['120', TEXT],
      done: { leaves: 'survey' },
    },
    {
      name: 'the needs analysis',
      entry: 'survey-analysis',
      steps: [['Any injuries that your coach should know of?', TEXT]],
      send: ['Send'],
      request: 'POST v4/coachproduct/:n/application',
      isCommand: true,
      keeps: [TEXT],
      done: { leaves: 'survey' },
    },
  ],
  loud: [/^GET (v3\/lifestyletest|v5\/test\/:n|v4\/coachproduct\/:n\/analysis)$/],
};
