/*
 * Saves new and existing templates by handing `save` a request and the shared `tell`. An update
 * may also bring pictures, which follow in a second step.
 */
import { LogActivityService } from '@/api/logging/LogActivityService';
import type { WorkoutTemplate } from '@/api/workouts/records';
import { GetTemplateService, SaveNewTemplateService, UpdateTemplateService } from '@/api/workouts/templateServices';
import { tellDisconnected } from '../dialogs';
import { uploadEach } from '../logging/saving';
import { newTemplate } from '../once/newTemplate';
import { answered } from '../sending';
import { save } from '../work';

const tell = tellDisconnected('workouts.update_failed');

/** The caller reloads the hub. */
export const saveNewTemplate = (template: WorkoutTemplate) =>
  save({
    request: newTemplate({
      workout: template,
      // Given an id, it sends nothing and answers with an empty object; without one, the template
      // is sent.
      save: (id) => (id ? answered({}) : SaveNewTemplateService.save(template)),
    }),
    tell,
  });

/** Tells whether the template itself was saved: a picture that fails has an alert of its own. */
export const updateTemplate = (
  id: number,
  template: WorkoutTemplate,
  newPictures: readonly string[] = [],
  removedPictureIds: number[] = [],
) =>
  save({
    request: UpdateTemplateService.update(id, template, removedPictureIds),
    tell,
    // New pictures go up in requests of their own under the template's id, while the ids of
    // removed ones travel with the update itself.
    saved: () =>
      uploadEach(newPictures, GetTemplateService.workout(id), (picture) =>
        LogActivityService.uploadPicture(picture, id),
      ),
  });
