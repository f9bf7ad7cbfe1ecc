import { Canvas, type CanvasProps } from './Canvas';

/** A phone has the drawings in its bundle, and draws them at once. */
export const Illustration = (props: CanvasProps) => <Canvas {...props} />;
