/*
 * Describes the saves of the shop: channels, receipts, a favourite and a free program. Two of them
 * tell of a failure on the screen itself, through `notice`, and the others need an alert.
 */
import type { AreaSoak } from '../area';

/**
 * A failed program offers Retry in place of Start, hence its `again`. The removal's pattern lets
 * other words stand between Remove and the channel's name, and the channel must be gone from the
 * screen afterwards.
 */
export const shop: AreaSoak = {
  saves: [
    {
      name: 'a channel',
      entry: 'shop',
      steps: ['OK'],
      send: ['Add to my channels'],
      request: 'POST v7/user/me/shop',
      isCommand: true,
      done: { shows: 'You added your first channel!' },
    },
    {
      name: 'a removed channel',
      entry: 'store-channel',
      steps: ['Channels'],
      send: [/^Remove.* Run Further/],
      request: 'DELETE v7/user/me/shop/:n',
      isCommand: true,
      done: { hides: 'Run Further' },
    },
    {
      name: "the receipts' sending",
      entry: 'send-receipts',
      send: ['Send receipts'],
      request: 'POST v4/receipt/send',
      isCommand: true,
      done: { shows: 'Your receipts have been sent!' },
    },
    {
      name: 'a favourite',
      entry: 'product',
      send: ['Add to favorites'],
      request: 'GraphQL AddFavorite',
      notice: 'Failed',
      done: { shows: 'Remove from favorites' },
    },
    {
      name: 'a free program',
      entry: 'product-bootcamp',
      send: ['Start'],
      again: ['Retry'],
      request: 'POST v7/product/:n/purchase',
      notice: 'Something went wrong',
      isCommand: true,
      done: { shows: 'Thank you!' },
    },
  ],
  loud: [/^GET v4\/receipt$/, /^GET v7\/coachproduct\/:n$/],
};
