import type { ShopKind, ShopRecord } from '@/api/shop/records';
import { config } from '@/config/config';
import { FENDRA } from '@/config/editions';
import { isWL } from '@/config/isWL';
import { findString, strings } from '@/i18n/strings';
import { capitalize } from '@/lib/text';

/** Without a type, it is that of the news. */
export interface ShopTab {
  title: string;
  type?: ShopKind;
}

/** Kinds that this version has no name for show the service's own. */
const kindTitle = (kind: string) => findString(`shop.product_type.${kind}`) ?? capitalize(kind);

/** The tabs of a shop's page. The chain's online training has buttons of its own in the header. */
export function shopTabs({ product_types }: ShopRecord, hasNews: boolean): ShopTab[] {
  const kinds = [...new Set(product_types)].filter((kind) => kind !== 'ptonline' || !isWL(FENDRA));
  return [
    ...(hasNews && config.enableNewsInStore ? [{ title: strings('news.title') }] : []),
    ...kinds.map((kind) => ({ title: kindTitle(kind), type: kind })),
  ];
}
