/*
 * Describes four edits of stored diary entries, each of which closes its editor once it has
 * worked, and the reads whose failure an alert tells of.
 */
import { type AreaSoak, TEXT } from '../area';

/**
 * The send pattern accepts a button that begins with Save or with Update. The injury's field is
 * found by `/./`, which any non-empty name meets. In the last loud pattern `\w+` spans one path
 * segment, so `GET v6/challenge/:n` matches too.
 */
export const diary: AreaSoak = {
  saves: [
    {
      name: 'a weight',
      entry: 'diary-edit-weight',
      steps: [[/^Weight/, '71.5']],
      send: [/^(Save|Update)/],
      request: 'POST v3/weight/:n',
      isCommand: true,
      keeps: ['71.5'],
      done: { leaves: 'weightNotation' },
    },
    {
      name: 'steps',
      entry: 'diary-edit-steps',
      steps: [[/steps/i, '4321']],
      send: [/^(Save|Update)/],
      request: 'POST v3/steps',
      isCommand: true,
      keeps: ['4321'],
      done: { leaves: 'stepsNotation' },
    },
    {
      name: 'a feeling',
      entry: 'diary-edit-feeling',
      send: ['Save'],
      request: 'POST v3/feeling/:n',
      isCommand: true,
      done: { leaves: 'formNotation' },
    },
    {
      name: 'an injury',
      entry: 'diary-edit-injury',
      steps: [[/./, TEXT]],
      send: [/^(Save|Update)/],
      request: 'POST v3/injury/:n',
      isCommand: true,
      keeps: [TEXT],
      done: { leaves: 'injuryNotation' },
    },
  ],
  loud: [
    // An entry, for its editor and for its page.
    /^GET v3\/(feeling|injury|padelrank|steps|weight)\/:n$/,
    /^GET v6\/\w+\/:n$/,
  ],
};
