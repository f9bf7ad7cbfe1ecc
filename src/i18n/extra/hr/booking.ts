/*
 * Croatian texts for booking, payment checks and the waiting list, with three plural forms where a
 * count is shown.
 */
import type { Whole } from '@/i18n/types';
import type { booking as english } from '../en/booking';

/**
 * Croatian picks the form by the last digits, so one also covers 21: "Preostao 21 dolazak",
 * "Preostala 3 dolaska", "Preostalo 12 dolazaka". That is why the one form inserts count instead
 * of a fixed 1. In checked_in_place the dot after position makes an ordinal, as in "3. mjesto".
 */
export const booking: Whole<typeof english> = {
  no_free_times: 'Ovaj tjedan nema slobodnih termina.',
  no_bookings: 'Još nemaš rezervacija.',
  no_gym: 'Odaberi teretanu da vidiš njezine treninge.',
  choose_gym: 'Odaberi teretanu',
  card_refused: 'Kartica se ne može upotrijebiti za ovu kupnju.',
  one_vacancy: '1 slobodno mjesto',
  cards_failed: 'Vrijednosne kartice nisu učitane',
  place_unknown: 'Još ne vidimo imaš li mjesto.',
  payment_unknown: 'Još ne vidimo je li plaćanje uspjelo.',
  payment_checking:
    'Provjeravamo tvoju zadnju uplatu. To može potrajati pola minute. U međuvremenu možeš napustiti stranicu.',
  payment_late:
    'Teretana još nije potvrdila tvoju uplatu. Nemoj plaćati ponovno: i dalje provjeravamo i javit ćemo ti kad stigne. Ako ne stigne, obrati se svojoj teretani.',
  order_changed: 'Tvoja se narudžba promijenila. Provjeri cijenu i rezerviraj ponovno.',
  x_uses_left: {
    one: 'Preostao {{count}} dolazak',
    few: 'Preostala {{count}} dolaska',
    other: 'Preostalo {{count}} dolazaka',
  },
  checked_in_place: 'Dolazak potvrđen, {{position}}. mjesto na listi čekanja',
};
