import { settings } from '@/config/settings';

type Country = keyof typeof settings.chainSiteUrl;

const findGymPaths: Record<Country, string> = { se: 'find-gym/', no: 'find-centre/', de: 'gyms/' };

// "nomenu=1" asks the chain's pages to leave out their site menu.
export const findGymsLink = (country: Country) => `${settings.chainSiteUrl[country]}/${findGymPaths[country]}?nomenu=1`;

/** The member menu fills in the single-sign-on token. */
export const memberPagesLink = (country: Country) =>
  `${settings.chainMemberPagesUrl[country]}/members/sso/{{token}}?nomenu=1`;

export const loginLink = `${settings.chainSiteUrl.se}/login/`;
