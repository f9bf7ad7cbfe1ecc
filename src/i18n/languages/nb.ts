import { mergeDeep } from '@/lib/records';
import { extra } from '../extra/nb/table';
import { translationsNb } from '../tables/nb/table';

export const texts: object = mergeDeep<object>(extra, translationsNb);
