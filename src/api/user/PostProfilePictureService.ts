/*
 * Uploads the member's profile picture as base64 text; it is declared a PNG whatever the string
 * holds.
 */
import { path } from '../encoding';
import { command } from '../request';

export const PostProfilePictureService = {
  upload: (base64_string: string) =>
    command('UPLOAD_PROFILE_PICTURE', 'post', path`v3/user/me/profileimage`, {
      form: { image_type: 'png', base64_string },
      limit: 'upload',
    }),
};
