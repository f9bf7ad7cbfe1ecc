import { mergeDeep } from '@/lib/records';
import { extra } from '../extra/sv/table';
import { translationsSv } from '../tables/sv/table';

export const texts: object = mergeDeep<object>(extra, translationsSv);
