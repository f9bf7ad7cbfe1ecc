import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { Icon, type IconSource } from './Icon';
import { RemotePicture } from './RemotePicture';
import { fitSvg } from './svgSize';

interface Props {
  source?: IconSource;
  uri?: string | { uri: string };
  /** SVG markup. Given one side, it keeps its own proportions. */
  xml?: string;
  width?: number;
  height?: number;
  visible?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Draws the first that is given: one of the app's pictures, an address, or SVG markup. */
export function MultiTypeImage({ source, uri, xml, width, height, visible = true, style }: Props) {
  if (!visible) return null;
  const address = typeof uri === 'object' ? uri.uri : uri;
  const box = [{ width: width ?? height, height: height ?? width }, style];
  if (source) return <Icon icon={source} style={box} />;
  if (address) return <RemotePicture uri={address} fit="contain" style={box} />;
  if (!xml) return null;
  return (
    <View aria-hidden style={[fitSvg(xml, width, height), style]}>
      <SvgXml xml={xml} width="100%" height="100%" />
    </View>
  );
}
