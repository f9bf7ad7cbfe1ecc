import { extra } from '../extra/da/table';

export const texts: object = extra;
