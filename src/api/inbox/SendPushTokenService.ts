/*
 * Registers this device's push token; every system other than Android is sent as `ios_v3`.
 */
import { device } from '@/platform/device';
import { path } from '../encoding';
import { command } from '../request';

export const SendPushTokenService = {
  sendToken: (pushtoken: string) =>
    command('SEND_PUSH_TOKEN', 'post', path`v3/user/me/pushtoken`, {
      form: { pushtoken, notifications: true, platform: device.os === 'android' ? 'android_fcm' : 'ios_v3' },
    }),
};
