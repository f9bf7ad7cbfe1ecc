/*
 * Wraps the requests of StudioMemberService in load or save, so that a screen only has to dispatch
 * them. The membership alone goes into the store, by VDL_MEMBER_LOADED; the other loads name no
 * such action, and their callers use what the dispatch resolves to. Apart from loadMember, each
 * request has its own text for a failure.
 */
import { StudioMemberService } from '@/api/studio/StudioMemberService';
import type { Day } from '@/lib/days';
import { tellFailed } from '../dialogs';
import type { Thunk } from '../types';
import { load, save } from '../work';
import { VDL_MEMBER_LOADED } from './reducer';

export const loadMember = () => load({ request: StudioMemberService.member(), loaded: VDL_MEMBER_LOADED });

/** For screens that go by what the member has. If it can't be loaded, what is held will do. */
export const renewMember = (): Thunk<boolean> => async (dispatch, getState) =>
  !!(await dispatch(loadMember())) || getState().vdl.membership.memberNumber !== undefined;

export const loadAgreementTypes = () =>
  load({ request: StudioMemberService.agreementTypes(), tell: tellFailed('vdl.errors.agreement_types') });

export const loadAgreementPeriods = () =>
  load({ request: StudioMemberService.agreementPeriods(), tell: tellFailed('vdl.errors.agreement_period') });

export const loadPaymentTypes = () =>
  load({ request: StudioMemberService.paymentTypes(), tell: tellFailed('vdl.errors.payment_type') });

export const loadGyms = () => load({ request: StudioMemberService.gyms(), tell: tellFailed('vdl.errors.load_gyms') });

/**
 * The new gym is not written into the store by hand: once it is saved, loadMember fetches the
 * membership again, so the store holds what the service made of the change.
 */
export const changeHomeGym = (id: number) =>
  save({
    request: StudioMemberService.changeHomeGym(id),
    saved: loadMember,
    tell: tellFailed('vdl.errors.update_home_gym'),
  });

export const loadStudioReceipts = (from: Day, to: Day) =>
  load({ request: StudioMemberService.receipts(from, to), tell: tellFailed('vdl.errors.load_receipts') });

export const sendStudioReceipts = (from: Day, to: Day, email: string) =>
  save({
    request: StudioMemberService.sendReceipts(from, to, email),
    tell: tellFailed('vdl.errors.send_receipts'),
  });
