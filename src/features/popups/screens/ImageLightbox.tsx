/*
 * Fits a picture into a box of the requested size, by default the whole window. The frame starts
 * with the box's shape and takes the picture's own once it has loaded. Loading leads to shown or
 * failed, and a retry leads from failed back to loading.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { CachedImage } from '@/platform/CachedImage';
import { CloseDisc } from '@/ui/buttons/CloseButton';
import { Touchable } from '@/ui/buttons/Touchable';
import { RetryOnReturn } from '@/ui/lists/useRetryOnReturn';
import { BaseLightbox } from '@/ui/popups/BaseLightbox';
import { usePopup } from '@/ui/popups/usePopup';

/** One picture, large. A tap on it closes; the dark around it does not. */
export function ImageLightbox({ route }: ScreenProps<'image_lightbox'>) {
  const screen = useWindowDimensions();
  const { imageSource, width = screen.width, height = screen.height } = route.params;
  const popup = usePopup();
  // On failure the image is taken out of the tree, so a retry mounts a new one and loads again.
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  // Width divided by height. The fallback of 1 stands in for 0 or for 0 divided by 0, as the
  // height below is divided by this.
  const [shape, setShape] = useState(width / height || 1);
  // The largest width that fits both ways. In a box of 400 by 800, a picture of 1600 by 800 has
  // shape 2, so the width is 400 and the height 200.
  const shownWidth = Math.min(width, height * shape);

  // Gets the picture's own size on loading, and only its proportions are used.
  function show(own: { width: number; height: number }) {
    setShape(own.width / own.height || 1);
    setState('shown');
  }

  return (
    <BaseLightbox
      popup={popup}
      label={strings('kit.picture')}
      backdropColor="rgba(0,0,0,0.8)"
      closeOnBackdrop={false}
      style={styles.frame}
    >
      <Touchable
        label={strings('kit.close')}
        pressedOpacity={1}
        onPress={() => popup.close()}
        style={[styles.box, { width, height }]}
      >
        <View style={[styles.picture, { width: shownWidth, height: shownWidth / shape }]}>
          {imageSource && state !== 'failed' ? (
            <CachedImage uri={imageSource} fit="contain" onLoad={show} onError={() => setState('failed')} />
          ) : null}
          {state === 'failed' ? <RetryOnReturn retry={() => setState('loading')} /> : null}
          {state === 'loading' ? <ActivityIndicator aria-hidden size="large" color="white" /> : null}
          <CloseDisc style={styles.close} />
        </View>
      </Touchable>
    </BaseLightbox>
  );
}

/**
 * The frame clears the card's margins, padding and background, so that the picture stands directly
 * on the dark. The maximum sizes hold a box that was requested larger than the screen.
 */
const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    marginHorizontal: 0,
    marginVertical: 0,
    padding: 0,
    borderRadius: 0,
    backgroundColor: 'transparent',
  },
  close: { position: 'absolute', top: 10, right: 10 },
  box: { maxWidth: '100%', flexShrink: 1, alignItems: 'center', justifyContent: 'center' },
  // As large as the picture itself, so that the cross stands in its corner.
  picture: { maxWidth: '100%', maxHeight: '100%', justifyContent: 'center' },
});
