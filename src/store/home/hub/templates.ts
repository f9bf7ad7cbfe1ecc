import { LogActivityService } from '@/api/diary/LogActivityService';
import type { WorkoutTemplate } from '@/api/workouts/records';
import { SaveNewTemplateService, UpdateTemplateService } from '@/api/workouts/templateServices';
import { strings } from '@/i18n/strings';
import { uploadEach } from '../../training/saving';
import type { Thunk } from '../../types';
import { operation, whileBusy } from '../kinds';

/** Tells whether it worked. The caller reloads the hub. */
export const saveNewTemplate =
  (template: WorkoutTemplate): Thunk<boolean> =>
  async (dispatch) => {
    const request = SaveNewTemplateService.save(template);
    return !!(await dispatch(
      operation({ busy: 'savingNewTemplate', request, alert: strings('workouts.update_failed') }),
    ));
  };

/** Tells whether the template itself was saved: a picture that fails has an alert of its own. */
export const updateTemplate = (
  id: number,
  template: WorkoutTemplate,
  newPictures: readonly string[] = [],
  removedPictureIds: number[] = [],
): Thunk<boolean> =>
  whileBusy('updateTemplate', async (dispatch) => {
    const request = UpdateTemplateService.update(id, template, removedPictureIds);
    if (!(await dispatch(operation({ request, alert: strings('workouts.update_failed') })))) return false;
    await dispatch(uploadEach(newPictures, (picture) => LogActivityService.uploadPicture(picture, id)));
    return true;
  });
