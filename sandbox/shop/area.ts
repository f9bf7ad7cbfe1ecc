/*
 * Puts the shop together from its modules: the seed creates the lists, and the routes, pages and
 * GraphQL part are registered on the server.
 */
import type { Area } from '../core/area';
import { seedCatalogue } from './catalogue';
import { favouriteGraphql } from './favourites';
import { paymentPages } from './payment';
import { productRoutes } from './productRoutes';
import { receiptRoutes, seedReceipts } from './receipts';
import { drawShopLogo } from './shopLogo';
import { shopRoutes } from './shopRoutes';
import { storefrontRoutes } from './storefrontRoutes';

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
    // The catalogue links to names such as 1.svg, and the seed takes in the whole segment,
    // extension included.
    app.get(
      '/media/shop-logo/:seed',
      ({ req }) =>
        new Response(drawShopLogo(req.param('seed')), {
          headers: { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=3600' },
        }),
    );
    paymentPages(app, db);
  },

  graphql: favouriteGraphql,
};
