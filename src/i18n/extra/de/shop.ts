import type { shop as english } from '../en/shop';

export const shop: typeof english = {
  product_type: {
    task: 'Aufgaben',
  },
  add_favourite: 'Zu Favoriten hinzufügen',
  remove_favourite: 'Aus Favoriten entfernen',
};
