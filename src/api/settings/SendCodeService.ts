/*
 * Builds the request that redeems a code, sent as a form field and read through `redemptionShape`.
 */
import { path } from '../encoding';
import { request } from '../request';
import { type CodeRedemption, redemptionShape } from './codeRecords';

export const SendCodeService = {
  sendCode: (code: string) =>
    request<CodeRedemption>('SEND_CODE', 'post', path`v3/user/me/code`, { form: { code }, shape: redemptionShape }),
};
