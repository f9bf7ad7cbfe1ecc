/*
 * Serves two feeds of news in the same form: the written stories, and one made from a shop's
 * products. Both go through newsPage, which publishes the stories, cuts out a page and resolves
 * what each story is about by its title. Seeding prepares the members whom the hint describes.
 */
import type { NewsAttachment, NewsPage } from '@/api/news/records';
import type { Area, OpenCall } from '../core/area';
import { found } from '../core/refusal';
import { photoOf } from '../media/addresses';
import { pageOf } from '../shop/pages';
import { findShop, productsOf } from '../shop/shops';
import { memberNamed } from '../user/members';
import { storiesOf } from './demoNews';
import { publish, type Story, type Subject } from './stories';

const PAGE = 5;

/** Only among its own kind: a challenge and its group may have the same name. */
function attachment({ db }: OpenCall, [type, title]: Subject): NewsAttachment {
  // A playlist is not looked up, so it needs no match and carries no image.
  if (type === 'playlist') return { type, id: 0, title };
  // Functions, so that only the list asked for is built. They bring the different field names down
  // to id, name and image.
  const things = {
    challenge: () => db.challenges.map(({ id, title: name, badge: image }) => ({ id, name, image })),
    group: () => db.groups,
    product: () => db.products.map(({ id, name, header_image: image }) => ({ id, name, image })),
  };
  // A subscription is found among the products, but the reply keeps its own type.
  const kind = type === 'subscription' ? 'product' : type;
  const { id, image } = found(
    things[kind]().find(({ name }) => name === title),
    `${type} "${title}"`,
  );
  return { type, id, title, image };
}

function newsPage(call: OpenCall, firstId: number, stories: readonly Story[]): NewsPage {
  const all = publish(call.db, firstId, stories);
  const { items, next_offset } = pageOf(all, call.query.number('offset'), PAGE);
  // Attachments are resolved after paging, so a title without a match matters only on the page
  // that holds its story.
  const newsitems = items.map(({ about, ...item }) => ({
    ...item,
    attachments: about.map((subject) => attachment(call, subject)),
  }));
  return { newsitems, newsitem_count: all.length, next_offset };
}

/** A channel tells of what it has to offer. */
const shopStories = (call: OpenCall, shopId: number): Story[] =>
  productsOf(call, shopId).map(({ name, description = '', header_image = '', product_type }) => ({
    title: name,
    text: description,
    pictures: [header_image],
    about: [[product_type === 'ptonline' ? 'subscription' : 'product', name]],
  }));

/** What the gyms and the shops write for their members. */
export const newsArea: Area = {
  seed(db) {
    for (const { user } of db.members) user.has_subscription = user.username !== 'tomas';
    const maja = memberNamed(db, 'maja');
    if (maja) maja.user.custom_home_header = photoOf('own-header', 'outdoors');
  },

  hints: [
    'Ostavo: tomas@example.com subscribes to nothing, and maja@example.com has a picture of her own over the news.',
  ],

  api(api) {
    api.get('v3/newsitem', (call) => newsPage(call, 8001, storiesOf(call.editions)));
    api.open.get('v7/shop/:id/newsitem', (call) => {
      const { id } = findShop(call, call.params.text('id'));
      // Shop 3 starts at 10300 and shop 4 at 10400, which leaves 100 ids for each.
      return newsPage(call, 10_000 + id * 100, shopStories(call, id));
    });
  },
};
