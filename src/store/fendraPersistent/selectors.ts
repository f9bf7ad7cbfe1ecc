import type { RootState } from '../types';

export const selectHasActiveMembership = (state: RootState): boolean =>
  state.fendraPersistent.fendraUser.personTypeAndStatus?.personStatus === 'ACTIVE';
