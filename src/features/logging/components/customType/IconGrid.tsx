/*
 * Offers activity icons in a three-column grid of radio cells, each with a photo and its pictogram
 * on a white disc. The caller owns the selection: a press sends the icon's id up, and the frame
 * and tick follow the value passed back.
 */
import { StyleSheet, View } from 'react-native';
import type { ActivityIcon } from '@/api/logging/catalogueRecords';
import { brand } from '@/config/style';
import { strings } from '@/i18n/strings';
import { Touchable } from '@/ui/buttons/Touchable';
import { CheckMark } from '@/ui/fields/Checkbox';
import { RemotePicture } from '@/ui/images/RemotePicture';
import { LongRows } from '@/ui/lists/LongRows';

interface Props {
  /**
   * Their order sets the spoken labels, which count from 1: the icon at index 0 is announced as
   * number 1.
   */
  icons: readonly ActivityIcon[];
  /**
   * Undefined leaves every cell without a frame or tick.
   */
  value: number | undefined;
  onChange: (id: number) => void;
}

export function IconGrid({ icons, value, onChange }: Props) {
  return (
    <View role="radiogroup" style={styles.grid}>
      <LongRows
        items={icons}
        renderRow={({ id, icon_url, image_url }, index) => (
          <Touchable
            key={id}
            role="radio"
            label={strings('logging.icon_number', { number: index + 1 })}
            aria-checked={id === value}
            onPress={() => onChange(id)}
            style={[styles.cell, id === value && styles.chosen]}
          >
            <RemotePicture uri={image_url.small} style={styles.picture} />
            <View style={styles.disc}>
              <RemotePicture uri={icon_url} fit="contain" tint={brand.colors.text.dark} style={styles.pictogram} />
            </View>
            {id === value ? (
              <View style={styles.check}>
                <CheckMark round checked />
              </View>
            ) : null}
          </Touchable>
        )}
      />
    </View>
  );
}

/**
 * Three cells of 33.3% make 99.9% and so fit in one row. Border 2 and padding 2 inset a picture by
 * 4, which the grid's margin of -4 takes back at the outer edges. Unchosen cells have the same
 * border in transparent, so choosing one recolours it without shifting the picture.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -4 },
  cell: { width: '33.3%', padding: 2, borderWidth: 2, borderColor: 'transparent', borderRadius: 12 },
  chosen: { borderColor: brand.colors.primary },
  picture: { width: '100%', aspectRatio: 1.5, borderRadius: brand.pictureRadius, backgroundColor: brand.colors.tint },
  disc: { position: 'absolute', right: 6, bottom: 6, padding: 5, borderRadius: 17, backgroundColor: 'white' },
  pictogram: { width: 24, height: 24 },
  check: { position: 'absolute', top: 6, left: 6, padding: 1.5, borderRadius: 14, backgroundColor: 'white' },
});
