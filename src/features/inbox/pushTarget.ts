import { isRecord } from '@/lib/records';
import { textOf } from '@/lib/text';
import type { DeviceInfo } from '@/platform/device';

interface PushTarget {
  kind: string;
  id: string;
}

const reactions: Partial<Record<string, string>> = { comments: 'stream_comment', pepps: 'stream_pepp' };

/** What a notification is about, from what the service sent along. Each system has a form of its own. */
export function pushTarget(data: unknown, os: DeviceInfo['os']): PushTarget | undefined {
  if (!isRecord(data)) return undefined;
  if (os === 'ios') {
    const { ref_type, ref_id } = isRecord(data.data) ? { ...data, ...data.data } : data;
    return { kind: textOf(ref_type), id: textOf(ref_id) };
  }
  // "/streamitem/55/comments"
  const [kind = '', id = '', reaction] = textOf(data.path).replace(/^\//, '').split('/');
  return { kind: reaction === undefined ? kind : (reactions[reaction] ?? ''), id };
}
