import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Overlay } from '@/platform/Overlay';
import { useIsInView } from '../lists/useReturn';
import { MessageCard, type MessageCardProps } from './MessageCard';

const SWIPE = 60;

/**
 * A message over the darkened app, which waits for the member while they are on another page. The backdrop, a swipe and the
 * system's back all ask to close it.
 */
export function MessageDialog({ onClose, ...message }: MessageCardProps & { onClose: () => void }) {
  const touchedAt = useRef(0);
  const isInView = useIsInView();
  if (!isInView) return null;
  return (
    <Overlay label={message.title ?? message.text ?? ''} onRequestClose={onClose}>
      <View style={styles.layer}>
        <View
          onStartShouldSetResponder={() => true}
          onResponderGrant={({ nativeEvent }) => {
            touchedAt.current = nativeEvent.pageY;
          }}
          onResponderRelease={({ nativeEvent }) => Math.abs(nativeEvent.pageY - touchedAt.current) > SWIPE && onClose()}
          style={styles.stage}
        >
          <MessageCard {...message} />
        </View>
        {/* After the card, so that the focus starts on the card's first button. */}
        <Pressable
          testID="backdrop"
          aria-hidden
          accessible={false}
          tabIndex={-1}
          onPress={onClose}
          style={StyleSheet.absoluteFill}
        />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  stage: { zIndex: 1, alignItems: 'center', pointerEvents: 'box-none' },
});
