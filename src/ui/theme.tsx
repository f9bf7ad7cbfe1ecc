import { createContext, type ReactNode, use } from 'react';
import { brand } from '@/config/style';
import { StatusBar } from '@/platform/StatusBar';

const scale = { smallest: 2, small: 4, medium: 8, large: 12, larger: 16, largest: 20 };

/** The only theme: the app does not follow the device's dark appearance. */
export const light = {
  colors: { ...brand.colors },
  fonts: { ...brand.fonts },
  margins: { ...scale, betweenSections: 30 },
  paddings: { ...scale, containerTop: 45 },
  card: { fullWidth: { titleBottomMargin: 40, height: 150 } },
  imageSize: brand.imageSize,
  border: { small: 4, medium: 8, large: 16 },
};

const ThemeContext = createContext(light);

/** @public For parts that take their spacing from the theme; most read `brand` directly. */
export const useTheme = () => use(ThemeContext);

export function ThemeManager({ children }: { children: ReactNode }) {
  return (
    <ThemeContext value={light}>
      {/* The app is drawn edge to edge, so the bar is always transparent. */}
      <StatusBar barStyle="dark-content" />
      {children}
    </ThemeContext>
  );
}
