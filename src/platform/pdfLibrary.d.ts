// The bundler turns each of these files into its text, the last two in base64.
declare module 'pdfjs-dist/legacy/build/pdf.min.mjs' {
  const text: string;
  export default text;
}

declare module 'pdfjs-dist/legacy/build/pdf.worker.min.mjs' {
  const text: string;
  export default text;
}

declare module 'pdfjs-dist/wasm/jbig2.wasm' {
  const text: string;
  export default text;
}

declare module 'pdfjs-dist/wasm/openjpeg.wasm' {
  const text: string;
  export default text;
}
