import { extra } from '../extra/nb/table';

export const texts: object = extra;
