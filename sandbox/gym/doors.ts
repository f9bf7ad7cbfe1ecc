/*
 * Handles checking in at the gyms' doors: opening a door by its code, telling whether a member is
 * checked in, and drawing the code as a QR picture on a web page. Opening a door writes a check-in
 * with an end time, and the status is read from it by comparing that time with the database's
 * clock, so no step is needed to check out.
 */
import type { Hono } from 'hono';
import { html } from 'hono/html';
import { toQR } from 'toqr';
import type { CheckInStatus } from '@/api/gym/FendraMemberService';
import { type Api, bare } from '../core/area';
import { type Db, day, now } from '../core/db';
import { found, refuse } from '../core/refusal';
import { DEMO_ID, NEW_ID } from '../user/members';
import { page } from '../web/page';

interface CheckIn {
  memberId: number;
  gym: string;
  /**
   * An ISO time in UTC. Such texts have a fixed width, so comparing them as strings orders them in
   * time.
   */
  until: string;
}

declare module '../core/db' {
  interface Db {
    checkIns: CheckIn[];
  }
}

const doors = [
  { gym: 'Old Town', code: 'door-101-birch' },
  { gym: 'Harbour', code: 'door-204-gull' },
  { gym: 'Riverside', code: 'door-307-willow' },
];

const AGE_LIMIT = 15;
const STAY_MS = 2 * 3600_000;

const checkIn = (db: Db, memberId: number, gym: string): void => {
  const until = new Date(now(db).getTime() + STAY_MS).toISOString();
  // The member's earlier check-in is dropped first, so each has one at most, and entering again
  // starts a new two-hour stay.
  db.checkIns = [...db.checkIns.filter((held) => held.memberId !== memberId), { memberId, gym, until }];
};

export function seedCheckIns(db: Db): void {
  db.checkIns = [];
  checkIn(db, DEMO_ID, 'Harbour');
}

/** Whoever is born after this day is under age. */
const latestBirth = (db: Db) => `${Number(day(db).slice(0, 4)) - AGE_LIMIT}${day(db).slice(4)}`;

export function addDoors(api: Api): void {
  api.get('v3/fendra/user/passcode', ({ db, me: { user } }) => ({
    passcode: `${user.id}-${now(db).getTime()}`,
    door_checkin: user.id !== NEW_ID,
  }));

  api.post('v3/fendra/user/opendoor', ({ db, me: { user }, form }) => {
    const place = [form.number('latitude'), form.number('longitude')];
    if (place.some((degrees) => Math.abs(degrees) > 180)) refuse(400, 1, 'No such place');
    const door = doors.find(({ code }) => code === form.text('code')) ?? refuse(400, 8101, 'No door of ours');
    // Dates are compared as text, year first. Someone whose fifteenth birthday is today passes,
    // and one whose birthday is tomorrow is refused. A missing birth date becomes the empty
    // string, which sorts before any date and passes.
    if ((user.birth_date ?? '') > latestBirth(db)) refuse(403, 8102, 'Too young to come alone');
    if (user.id === NEW_ID) refuse(403, 8000, 'Your membership is for training online, so it opens no doors.');
    checkIn(db, user.id, door.gym);
  });

  api.get('v3/fendra/user/checkedin', ({ db, me: { user } }) => {
    // An ended stay may still be in the list, so the end time has to be tested as well as the
    // member.
    const held = db.checkIns.find(({ memberId, until }) => memberId === user.id && until > now(db).toISOString());
    const status: CheckInStatus = {
      fendra_checkedin: !!held,
      fendra_checkedin_location: held?.gym,
      fendra_checkout_timestamp: held?.until,
    };
    return bare(status);
  });
}

function qrCode(text: string) {
  const squares = toQR(text);
  // The squares come as one flat list, row by row, so the side is the root of their number. With
  // 21 across, position 45 is column 3 of row 2 and is drawn as "M3 2h1v1h-1z".
  const across = Math.sqrt(squares.length);
  const path = Array.from(squares, (isDark, at) =>
    isDark ? `M${at % across} ${Math.floor(at / across)}h1v1h-1z` : '',
  );
  // Starting at -4 and adding 8 to the size leaves four empty squares on every side, the quiet
  // margin that scanners need around a QR code.
  return html`<svg viewBox="-4 -4 ${across + 8} ${across + 8}" width="280"><path d="${path.join('')}" /></svg>`;
}

export function addDoorPages(app: Hono): void {
  app.get('/web/doors/:code', (context) => {
    const { gym, code } = found(
      doors.find((door) => door.code === context.req.param('code')),
      'door',
    );
    return context.html(
      page(gym, html`<p>This code hangs beside the gym's door. Scan it with the app.</p>${qrCode(code)}`),
    );
  });
}

export const doorHints = [
  `The codes at the gyms' doors, for Fendra and Kelstad: ${doors.map(({ gym, code }) => `${gym} ${code}`).join(', ')}. ` +
    `/web/doors/${doors[0]?.code} draws the first one for a webcam.`,
];
