import { mergeDeep } from '@/lib/records';
import { extra } from '../extra/da/table';
import { translationsDa } from '../tables/da/table';

export const texts: object = mergeDeep<object>(extra, translationsDa);
