// Runs in a page, which can draw.

/**
 * What Android wants besides the icon, made from it: `layer`, of which a launcher cuts off a third, and `silhouette`,
 * since a notification shows only where a picture is opaque.
 */
export async function redrawForAndroid(icon: string): Promise<{ layer: string; silhouette: string }> {
  const picture = new Image();
  picture.src = icon;
  await picture.decode();
  const draw = (size: number, paint: (context: CanvasRenderingContext2D) => void) => {
    const canvas = document.createElement('canvas');
    canvas.width = size;
    canvas.height = size;
    const context = canvas.getContext('2d');
    if (context) paint(Object.assign(context, { imageSmoothingQuality: 'high' }));
    return canvas;
  };

  const size = 1024;
  let ground: number[] = [];
  let [left, top, right, bottom] = [size, size, 0, 0];
  const mark = draw(size, (context) => {
    context.drawImage(picture, 0, 0, size, size);
    const image = context.getImageData(0, 0, size, size);
    ground = [...image.data.slice(0, 3)];
    for (let at = 0; at < image.data.length; at += 4) {
      const distance = Math.max(...ground.map((value, channel) => Math.abs(value - (image.data[at + channel] ?? 0))));
      // An even ground may vary a little.
      const opacity = Math.min(Math.max((distance - 12) / 60, 0), 1);
      image.data.set([255, 255, 255, opacity * 255], at);
      if (opacity < 0.5) continue;
      const [x, y] = [(at / 4) % size, Math.floor(at / 4 / size)];
      [left, top, right, bottom] = [Math.min(left, x), Math.min(top, y), Math.max(right, x), Math.max(bottom, y)];
    }
    context.putImageData(image, 0, 0);
  });
  const side = Math.max(right - left, bottom - top) * 1.1;
  const corner = [(left + right - side) / 2, (top + bottom - side) / 2] as const;
  return {
    layer: draw(432, (context) => {
      context.fillStyle = `rgb(${ground.join()})`;
      context.fillRect(0, 0, 432, 432);
      context.drawImage(picture, 72, 72, 288, 288);
    }).toDataURL(),
    silhouette: draw(96, (context) => context.drawImage(mark, ...corner, side, side, 0, 0, 96, 96)).toDataURL(),
  };
}
