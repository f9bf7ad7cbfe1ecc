/**
 * Holds the two English labels for taking a photo or choosing an existing one.
 */
export const imagepicker = {
  option_take_photo: 'Take photo with camera',
  option_select_from_library: 'Select from library',
};
