/*
 * Keeps three lists, the stored pictures that remain, the ids of those removed and the photos
 * added, and draws the first and last as one row of thumbnails. Each removal or addition goes
 * through one function, which merges the changed lists into the newest edits, redraws and hands
 * the owner the complete result. Nothing is sent or deleted here; the owner acts on the last
 * report it got.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Touchable } from '../buttons/Touchable';
import { RemotePicture } from '../images/RemotePicture';
import { Picture } from '../Picture';
import { Text } from '../text/Text';
import { pickJpeg } from './pickJpeg';

interface StoredImage {
  /**
   * A picture may lack an id; it can still be shown and removed, but its removal leaves nothing to
   * report.
   */
  id?: number | string | null;
  medium_url?: string | null;
}

export interface ImageEdits<Stored extends StoredImage = StoredImage> {
  existingImages: Stored[];
  deletedImageIds: NonNullable<Stored['id']>[];
  /** As "data:image/jpeg;base64,…". */
  addedImages: string[];
}

interface Props<Stored extends StoredImage> {
  /** Read once, when the editor is created, and never changed. */
  images?: readonly Stored[] | null;
  /** Of an earlier editor, to go on from. Read once too. */
  edits?: Partial<ImageEdits<Stored>>;
  /**
   * Gets all three lists at every change, not just the changed one, and is not called for the
   * starting state.
   */
  onUpdate: (edits: ImageEdits<Stored>) => void;
  /** False while the pictures are being sent, since a change would come too late. */
  editable?: boolean;
}

/** Thumbnails that can be removed, and a button that adds one. */
export function ImageEditor<Stored extends StoredImage>({
  images,
  edits: earlier,
  onUpdate,
  editable = true,
}: Props<Stored>) {
  // Earlier edits are spread last, so a list they bring replaces the default. When they hold
  // existingImages, the images prop is ignored, and pictures removed before do not come back.
  const [edits, setEdits] = useState<ImageEdits<Stored>>({
    existingImages: [...(images ?? [])],
    deletedImageIds: [],
    addedImages: [],
    ...earlier,
  });
  // A picked photo arrives later, when another may have been removed.
  const latest = useRef(edits);
  // The ref is written before the state, so a second change that comes before the next drawing
  // still builds on the first.
  const update = (changed: Partial<ImageEdits<Stored>>) => {
    latest.current = { ...latest.current, ...changed };
    setEdits(latest.current);
    onUpdate(latest.current);
  };

  const { existingImages, deletedImageIds, addedImages } = edits;
  // Stored pictures come first, then added ones, and the number in each label runs on through
  // both: with two stored, the first added one is picture 3.
  const thumbnails = [
    ...existingImages.map((image) => ({
      uri: image.medium_url,
      // Compares by identity, which also works for a picture without an id. A second press before
      // the redraw computes the same two lists again, so the id is not recorded twice.
      remove: () =>
        update({
          existingImages: existingImages.filter((other) => other !== image),
          deletedImageIds: image.id ? [...deletedImageIds, image.id] : deletedImageIds,
        }),
    })),
    ...addedImages.map((uri, index) => ({
      uri,
      // Goes by position and not by address, so that of two equal photos just the pressed one is
      // removed.
      remove: () => update({ addedImages: addedImages.filter((_, other) => other !== index) }),
    })),
  ];
  const add = () => pickJpeg((uri) => update({ addedImages: [...latest.current.addedImages, uri] }));

  return (
    <View style={styles.editor}>
      {thumbnails.length > 0 ? (
        <View style={styles.thumbnails}>
          {thumbnails.map(({ uri, remove }, index) => (
            <View key={index}>
              <RemotePicture uri={uri} style={styles.thumbnail} />
              <Touchable
                label={strings('kit.remove_picture', { number: index + 1 })}
                disabled={!editable}
                onPress={remove}
                style={styles.remove}
              >
                <View style={styles.disc}>
                  <Picture name="cross" size={13} />
                </View>
              </Touchable>
            </View>
          ))}
        </View>
      ) : null}
      <Touchable label={strings('social.photo')} hitSlop={7} disabled={!editable} onPress={add} style={styles.add}>
        <Picture name="add_image_icon" size={16} color={brand.colors.text.dark} />
        <Text variant="tabText">{strings('social.photo')}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  editor: { gap: 10 },
  thumbnails: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  thumbnail: {
    width: 100,
    height: 60,
    borderRadius: brand.pictureRadius,
    backgroundColor: brand.colors.grey_background,
  },
  remove: { position: 'absolute', top: 0, right: 0, width: 40, height: 40, padding: 3, alignItems: 'flex-end' },
  disc: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: 'white',
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.3)',
  },
  add: {
    minHeight: 30,
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 14,
    borderRadius: brand.pillRadius,
    backgroundColor: brand.colors.input_background,
  },
});
