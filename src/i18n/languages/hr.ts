import { mergeDeep } from '@/lib/records';
import { extra } from '../extra/hr/table';
import { translationsHr } from '../tables/hr/table';

export const texts: object = mergeDeep<object>(extra, translationsHr);
