import type { UserRecord } from '@/api/user/records';
import { config } from '@/config/config';
import type { ImageName } from '@/config/style';
import { findString, strings } from '@/i18n/strings';
import { device } from '@/platform/device';

type ServiceId = 'apple_health' | 'google' | 'runkeeper' | 'fitbit' | 'garmin' | 'withings' | 'mapmyfitness' | 'polar';

interface Service {
  id: ServiceId;
  title: string;
  /** In the text that the member agrees to, if it is another. */
  name?: string;
  /** The member may have all that came from it deleted. */
  allowDelete?: boolean;
}

/** What the member sees of a service, and may do with it. */
export interface ConnectionItem {
  id: ServiceId;
  title: string;
  connected: boolean;
  consent: string;
  allowDelete: boolean;
}

const services = (): Service[] => [
  ...(device.os === 'ios'
    ? [{ id: 'apple_health', title: strings('home.connections.apple_health_title'), name: 'Apple Health' } as const]
    : []),
  { id: 'google', title: 'Google Fit' },
  { id: 'runkeeper', title: 'Runkeeper', allowDelete: true },
  { id: 'fitbit', title: 'Fitbit', allowDelete: true },
  { id: 'garmin', title: 'Garmin' },
  { id: 'withings', title: 'Nokia Health (Withings)', name: 'Nokia Health' },
  { id: 'mapmyfitness', title: 'Under Armour - Connected Fitness', name: 'Under Armour' },
  { id: 'polar', title: 'Polar' },
];

/** The services know Google Fit by another name than its page and its texts do. */
export const serviceKey = (id: ServiceId): string => (id === 'google' ? 'googlefit' : id);

export const servicePicture = (id: ServiceId): ImageName => (id === 'google' ? 'google_fit' : id);

/** A few services have a text of their own. */
function getConsentString(key: string, service: string): string {
  const params = { service, appname: config.appName, policylink: config.policyUrl };
  return (
    findString(`home.connections.consent.services.${key}`, params) ||
    strings('home.connections.consent.services.default', params)
  );
}

export const connectionItems = ({ external_connections }: Partial<UserRecord>): ConnectionItem[] =>
  services().map(({ id, title, name = title, allowDelete = false }) => ({
    id,
    title,
    connected: !!external_connections?.[serviceKey(id)]?.connected,
    consent: getConsentString(serviceKey(id), name),
    allowDelete,
  }));

/** "apple_health_autosync_steps" is the switch for steps. One that has no text yet is named by its key. */
export function switchLabel(preference: string, id: ServiceId): string {
  const setting = preference.replace(`${serviceKey(id)}_`, '');
  return findString(`home.connections.${setting}`) ?? setting;
}
