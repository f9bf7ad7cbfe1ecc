import { extra } from '../extra/hr/table';

export const texts: object = extra;
