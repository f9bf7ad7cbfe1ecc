/** A coach's program also calls tasks missed, which can still be done. */
export const isOpenTask = (status: string | undefined): boolean => status === 'planned' || status === 'missed';
