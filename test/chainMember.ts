import { classId, sought } from '../sandbox/booking/chain/timetable';

/** The class at 07:00 of the demo member's gym, which has one place left. */
export const lastPlaceOn = (day: string) => `204p${classId(day, sought.lastPlace)}`;

/** Another member, who books and cancels on a phone of their own. Both end with whether it worked. */
export async function chainMember(port: number, email: string, memberId: number) {
  const host = `http://127.0.0.1:${port}`;
  const client = 'client_id=sandbox-ios&client_secret=sandbox-secret';
  const signIn = `grant_type=password&username=${email}&password=demo-password&${client}`;
  const { access_token } = await (await fetch(`${host}/api/v3/oauth/token?${signIn}`, { method: 'POST' })).json();

  const ask = async (mutation: 'bookClass' | 'cancelClass', bookingId: string): Promise<boolean> => {
    const query = `mutation { ${mutation}(externalId: ${9000 + memberId}, bookingId: "${bookingId}") { success } }`;
    const headers = { Authorization: `Bearer ${access_token}` };
    const reply = await fetch(`${host}/graphql/chain`, { method: 'POST', headers, body: JSON.stringify({ query }) });
    return (await reply.json()).data?.[mutation].success;
  };
  return {
    book: (bookingId: string) => ask('bookClass', bookingId),
    cancel: (bookingId: string) => ask('cancelClass', bookingId),
  };
}
