import { CameraView, useCameraPermissions } from 'expo-camera';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

export interface ScannerProps {
  /** Gets the text of the QR code in view, again and again. */
  onCode: (code: string) => void;
  /** The camera can't be used, mostly because the member has not allowed it. */
  onRefused: () => void;
  /** Of the field for the code, where there is no camera. */
  fontFamily?: string;
  /** Lies in the middle of the picture. */
  children: ReactNode;
}

/** The camera's picture, as large as its parent. Asks the member for the camera first. */
export function Scanner({ onCode, onRefused, children }: ScannerProps) {
  const [permission, askPermission] = useCameraPermissions();

  const ask = useEffectEvent(async () => {
    if (!(await askPermission()).granted) onRefused();
  });
  useEffect(() => void ask(), []);

  if (!permission?.granted) return null;
  return (
    <>
      <CameraView
        style={StyleSheet.absoluteFill}
        barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
        onBarcodeScanned={({ data }) => onCode(data)}
        onMountError={onRefused}
      />
      <View style={styles.middle}>{children}</View>
    </>
  );
}

const styles = StyleSheet.create({
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
