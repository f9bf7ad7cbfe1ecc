import { extra } from '../extra/fi/table';

export const texts: object = extra;
