import { extra } from '../extra/de/table';

export const texts: object = extra;
