/*
 * Creates and changes groups: their picture, people, admins and posts. A new group is made first,
 * since the picture and the invitations need its id in their address. Calls that carry pictures
 * use the `upload` limit.
 */
import { path } from '../encoding';
import { pictureFields } from '../logging/LogActivityService';
import { command, request } from '../request';
import type { GroupId, ItemId } from '../social/records';
import type { GroupDraft } from './records';

/** The service strips one level of backslashes from a post after it has read the JSON. */
const withSlashes = (text: string) => text.replace(/["\\]/g, '\\$&');

export const PostGroupService = {
  // The id may be missing from the reply, so check it before using it for `uploadImage`.
  createGroup: (group: GroupDraft) =>
    request<{ id?: number }>('UPLOAD_GROUP', 'post', path`v3/socialgroup`, { form: { object: group } }),

  uploadImage: (id: GroupId, image: string) =>
    command('UPLOAD_GROUP_PICTURE', 'post', path`v3/socialgroup/${id}/image`, {
      form: pictureFields(image),
      limit: 'upload',
    }),

  inviteToGroup: (id: GroupId, user_ids: readonly number[]) =>
    command('INVITE_TO_GROUP', 'post', path`v3/socialgroup/${id}/invite`, { form: { user_ids } }),

  removeFromGroup: (id: GroupId, userId: number) =>
    command('REMOVE_USER_FROM_GROUP', 'delete', path`v3/socialgroup/${id}/member/${userId}`),

  makeAdminOfGroup: (id: GroupId, userId: number) =>
    command('MAKE_USER_ADMIN_OF_GROUP', 'post', path`v3/socialgroup/${id}/member/${userId}/admin`),

  // The text is escaped before it is sent: `say "hi"` goes out as `say \"hi\"`, and the service
  // strips the added backslashes again. Without pictures, `upload_images` is undefined and so
  // absent from the JSON.
  postMessage: (id: GroupId, text: string, images: readonly string[]) =>
    command('POST_TO_GROUP', 'post', path`v3/socialgroup/${id}/post`, {
      form: {
        object: {
          content: withSlashes(text),
          upload_images: images.length > 0 ? images.map(pictureFields) : undefined,
        },
      },
      limit: 'upload',
    }),

  // A post is deleted by its own item id, without the group's.
  deleteMessage: (itemId: ItemId) =>
    command('DELETE_GROUP_POST', 'delete', path`v5/streamitem/${itemId}`, { form: {} }),
};
