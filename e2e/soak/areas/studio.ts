import type { AreaSoak } from '../area';

export const studio: AreaSoak = {
  saves: [
    {
      name: "the studio's receipts",
      entry: 'studio-send-receipts',
      send: ['Send receipts'],
      request: 'POST v3/zdm/receipts',
      isCommand: true,
      done: { shows: 'Your receipts have been sent.' },
    },
  ],
  // Its lists say what could not be loaded.
  loud: [/^GET v3\/zdm\/(agreementtypes|agreementperiods|paymenttypes|gyms|receipts)$/],
};
