import { mergeDeep } from '@/lib/records';
import { extra } from '../extra/de/table';
import { translationsDe } from '../tables/de/table';

export const texts: object = mergeDeep<object>(extra, translationsDe);
