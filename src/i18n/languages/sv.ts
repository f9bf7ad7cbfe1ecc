import { extra } from '../extra/sv/table';

export const texts: object = extra;
