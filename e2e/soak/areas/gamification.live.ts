/*
 * Describes two saves, a purchase and an avatar, that first choose an item and then confirm it.
 */
import type { AreaSoak } from '../area';

/**
 * The pack's step uses the full label and its send the price alone, so the two names must stay
 * distinct.
 */
export const liveGamification: AreaSoak = {
  saves: [
    {
      name: 'a coin pack',
      entry: 'coin-shop',
      steps: ['Summer days, 60 Coins'],
      send: ['60 Coins'],
      request: 'POST v3/zezo/shop/item/summer/purchase',
      isCommand: true,
      keeps: ['Summer days'],
      done: { shows: 'Thank you!' },
    },
    {
      name: 'an avatar',
      entry: 'avatar',
      steps: ['Hair', 'Hair 2'],
      send: ['Save'],
      request: 'POST v3/user/me/profileimage',
      isCommand: true,
      done: { leaves: 'avatarScene' },
    },
  ],
};
