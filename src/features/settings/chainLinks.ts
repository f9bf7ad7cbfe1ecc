import { settings } from '@/config/settings';
import { ownValue } from '@/lib/records';

type Site = keyof typeof settings.chainSiteUrl;

/** Austria shares Germany's sites. */
const sites: Record<string, Site> = { SE: 'se', NO: 'no', DE: 'de', AT: 'de' };

const pages = {
  terms: { se: 'terms', no: 'member-terms', de: 'general-terms' },
  privacy: { se: 'data-storage', no: 'personal-data', de: 'health-data' },
  memberService: { se: 'contact', no: 'about/contact', de: 'about/imprint' },
  findGym: { se: 'find-gym', no: 'find-centre', de: 'gyms' },
} satisfies Record<string, Record<Site, string>>;

/** A page of the chain's site, without the site's menu. The empty text in a country that has no site. */
export function chainLink(page: keyof typeof pages, gymCountry: string): string {
  const site = ownValue(sites, gymCountry);
  return site ? `${settings.chainSiteUrl[site]}/${pages[page][site]}/?nomenu=1` : '';
}

export const getMyPageLink = (gymCountry: string, token: string): string =>
  `${settings.chainMemberPagesUrl[ownValue(sites, gymCountry) ?? 'se']}/members/sso/${token}?nomenu=1`;
