import type { IllustrationName } from '../illustrations';
import { backdrops } from './backdrops';
import { badges } from './badges';
import { brand } from './brand';
import type { Artist } from './drawing';
import { faces } from './faces';
import { missions } from './missions';
import { questionnaire } from './questionnaire';
import { rewards } from './rewards';
import { scenes } from './scenes';

export const artists: Record<IllustrationName, Artist> = {
  ...backdrops,
  ...badges,
  ...brand,
  ...faces,
  ...missions,
  ...questionnaire,
  ...rewards,
  ...scenes,
};
