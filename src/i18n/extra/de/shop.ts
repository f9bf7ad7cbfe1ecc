/*
 * German texts for the shop: favourites, plans, training and payments that are still unclear.
 */
import type { shop as english } from '../en/shop';

/**
 * pay_again allows a second payment only when the user is sure the first failed, so a softer
 * wording could invite paying twice.
 */
export const shop: typeof english = {
  product_type: {
    task: 'Aufgaben',
  },
  add_favourite: 'Zu Favoriten hinzufügen',
  remove_favourite: 'Aus Favoriten entfernen',
  no_favourites: 'Hier findest du die Produkte, die du als Favoriten markiert hast',
  choose_plan: 'Paket wählen',
  training_of: 'Training von {{name}}',
  training_selection: 'Trainingsauswahl',
  type: 'Art',
  payment_unchecked: 'Deine Zahlung konnte noch nicht geprüft werden.',
  pay_again:
    'Deine letzte Zahlung ist vielleicht noch unterwegs. Bitte zahle nur dann noch einmal, wenn du sicher bist, dass sie nicht geklappt hat.',
};
