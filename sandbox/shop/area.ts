import type { Area } from '../core/area';
import { seedCatalogue } from './catalogue';
import { drawCover, drawShopLogo } from './covers';
import { favouriteGraphql } from './favourites';
import { paymentPages } from './payment';
import { productRoutes } from './productRoutes';
import { receiptRoutes, seedReceipts } from './receipts';
import { shopRoutes } from './shopRoutes';
import { storefrontRoutes } from './storefrontRoutes';

const picture = (body: string) =>
  new Response(body, { headers: { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=3600' } });

export const shopArea: Area = {
  seed(db) {
    db.favourites = [];
    db.userShops = [];
    seedCatalogue(db);
    seedReceipts(db);
  },

  api(api) {
    shopRoutes(api);
    productRoutes(api);
    storefrontRoutes(api);
    receiptRoutes(api);
  },

  web(app, db) {
    app.get('/media/cover/:subject/:color/:seed', ({ req }) =>
      picture(drawCover(req.param('subject'), req.param('color'), req.param('seed'))),
    );
    app.get('/media/shop-logo/:seed', ({ req }) => picture(drawShopLogo(req.param('seed'))));
    paymentPages(app, db);
  },

  graphql: favouriteGraphql,
};
