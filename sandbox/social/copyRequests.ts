/*
 * Lets a member send a workout template to a friend, who can look at it and accept it into their
 * own templates. Sending stores a copy of the template in db.copyRequests and notifies the
 * receiver with the request's id. Opening and accepting both go through received, which finds only
 * requests addressed to the caller.
 */
import type { Api, Call } from '../core/area';
import { type Db, nextId } from '../core/db';
import { found, refuse } from '../core/refusal';
import { notify } from '../inbox/store';
import { DEMO_ID } from '../user/members';
import { demoTemplateIds } from '../workouts/demoIds';
import { addTemplate, findTemplate, type Template } from '../workouts/templates';
import { demoSocialIds } from './demoIds';
import { areFriends, socialUser } from './friendships';

interface CopyRequest {
  id: number;
  from: number;
  to: number;
  /** As it was when it was sent. */
  template: Template;
  /**
   * An accepted request stays in the list, so it can still be opened; the flag is what stops a
   * second copy.
   */
  accepted: boolean;
}

declare module '../core/db' {
  interface Db {
    copyRequests: CopyRequest[];
  }
}

/**
 * Clones the template, so later edits by the sender do not alter what was sent. The id is drawn
 * with nextId only when the caller gives none.
 */
function offer(db: Db, from: number, to: number, templateId: number, id = nextId(db)): void {
  db.copyRequests.push({ id, from, to, template: structuredClone(findTemplate(db, templateId)), accepted: false });
}

export function seedCopyRequests(db: Db): void {
  db.copyRequests = [];
  offer(db, 3, DEMO_ID, demoTemplateIds.friends, demoSocialIds.copyRequest);
}

/**
 * The receiver is part of the search, so a request meant for someone else is treated just like an
 * id that does not exist.
 */
const received = ({ db, me, params }: Call) =>
  found(
    db.copyRequests.find(({ id, to }) => id === params.number('id') && to === me.user.id),
    'copy request',
  );

export function copyRequestRoutes(api: Api): void {
  api.post('v3/user/:id/copyrequest', ({ db, me, params, form }) => {
    // The id is drawn here because the stored request, the notification and the answer must all
    // carry the same one.
    const [from, to, id] = [me.user.id, params.number('id'), nextId(db)];
    if (form.text('type') !== 'workout') refuse(400, 1, 'Only workouts can be sent');
    if (!areFriends(db, from, to)) refuse(403, 403, 'Workouts can only be sent to friends');
    offer(db, from, to, form.number('ref_id'), id);
    const target = { id, type: 'copy_request', string: '', header_url: null };
    notify(db, to, from, { type: 'copy_request', string: 'has sent you a workout', target });
    return { id };
  });

  api.get('v3/copyrequest/:id', (call) => {
    const { from, template } = received(call);
    const { firstname, lastname } = socialUser(call.db, from);
    return { sender: { first_name: firstname, last_name: lastname }, object: template };
  });

  api.post('v3/copyrequest/:id/accept', (call) => {
    const request = received(call);
    if (request.accepted) refuse(400, 20, 'The workout has already been received');
    request.accepted = true;
    // Cloned again, so that the receiver's new template and the stored request do not share an
    // object and editing one leaves the other alone.
    return { template_id: addTemplate(call.db, request.to, structuredClone(request.template)).template_id };
  });
}
