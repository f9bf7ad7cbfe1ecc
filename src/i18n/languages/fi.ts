import { mergeDeep } from '@/lib/records';
import { extra } from '../extra/fi/table';
import { translationsFi } from '../tables/fi/table';

export const texts: object = mergeDeep<object>(extra, translationsFi);
