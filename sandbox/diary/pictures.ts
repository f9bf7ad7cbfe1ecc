import type { NotationData, PictureRecord } from '@/api/diary/records';
import { type Db, nextId, seededRandom } from '../core/db';
import type { Fields } from '../core/Fields';
import { storeUpload } from '../media/addresses';

export const pictureRecord = (db: Db, address: string): PictureRecord => ({
  id: nextId(db),
  medium_url: address,
  large_url: address,
});

/** Adds the picture of an upload form to a workout, a task or a template. */
export function attachUpload(db: Db, data: Pick<NotationData, 'images'>, form: Fields): PictureRecord {
  form.text('image_type');
  const picture = pictureRecord(db, storeUpload(db, form.text('base64_string')));
  data.images = [...(data.images ?? []), picture];
  return picture;
}

/** The pictures that a save does not ask to delete. */
export function keptPictures(data: Pick<NotationData, 'images'> | undefined, form: Fields): PictureRecord[] {
  const deleted = form.json<number[]>('delete_image_ids', []);
  return (data?.images ?? []).filter(({ id }) => !deleted.includes(id));
}

/** A round trip on a map of streets, a park and a lake. */
export function drawRoute(seed: string): string {
  const random = seededRandom(seed);
  const streets = Array.from({ length: 12 }, (_, at) => `M${at * 120 - 100} 0l140 800M0 ${at * 110}l1200-160`);
  const corners = Array.from({ length: 14 }, (_, at) => {
    const [angle, reach] = [(at / 7) * Math.PI, 0.7 + random() * 0.3];
    return [600 + Math.cos(angle) * 420 * reach, 400 + Math.sin(angle) * 250 * reach].map(Math.round).join(' ');
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" width="1200" height="800" viewBox="0 0 1200 800">
    <rect width="1200" height="800" fill="#e9e6dd"/><path d="${streets.join('')}" stroke="#fff" stroke-width="10"/>
    <ellipse cx="600" cy="400" rx="370" ry="230" fill="#c5e0b8"/>
    <path d="M420 400q20-110 170-100t180 90-130 110-220-100" fill="#a5cfee"/>
    <g fill="none" stroke="#e8552f" stroke-width="14" stroke-linejoin="round"><path d="M${corners.join('L')}z"/>
    <circle transform="translate(${corners[0]})" r="20" fill="#fff"/></g></svg>`;
}
