declare global {
  var writes: number;
}

/** Runs in the page: from now on, `writes` counts what is written to the device. */
export function watchWrites(): void {
  globalThis.writes = 0;
  const { setItem } = Storage.prototype;
  Storage.prototype.setItem = function (key, value) {
    globalThis.writes++;
    setItem.call(this, key, value);
  };
}
