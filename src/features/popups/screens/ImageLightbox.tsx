import { useState } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { CachedImage } from '@/platform/CachedImage';
import { Touchable } from '@/ui/buttons/Touchable';
import { RetryOnReturn } from '@/ui/lists/useRetryOnReturn';
import { BaseLightbox } from '@/ui/popups/BaseLightbox';
import { usePopup } from '@/ui/popups/usePopup';
import { Text } from '@/ui/text/Text';

/** One picture, large. A tap on it closes; the dark around it does not. */
export function ImageLightbox({ route }: ScreenProps<'image_lightbox'>) {
  const screen = useWindowDimensions();
  const { imageSource, width = screen.width, height = screen.height } = route.params;
  const popup = usePopup();
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');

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
        {imageSource && state !== 'failed' ? (
          <CachedImage
            uri={imageSource}
            fit="contain"
            onLoad={() => setState('shown')}
            onError={() => setState('failed')}
          />
        ) : null}
        {state === 'failed' ? <RetryOnReturn retry={() => setState('loading')} /> : null}
        {state === 'loading' ? <ActivityIndicator aria-hidden size="large" color="white" /> : null}
        <View style={styles.hint}>
          <Text variant="tabText" color="white">
            {strings('kit.close')}
          </Text>
        </View>
      </Touchable>
    </BaseLightbox>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    marginHorizontal: 0,
    marginVertical: 0,
    padding: 0,
    borderRadius: 0,
    backgroundColor: 'transparent',
  },
  hint: {
    position: 'absolute',
    top: 10,
    right: 10,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 16,
    backgroundColor: 'rgba(0,0,0,0.7)',
  },
  box: { maxWidth: '100%', flexShrink: 1, justifyContent: 'center' },
});
