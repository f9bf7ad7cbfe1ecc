// The bundler turns such a file into an asset number on phones and into its address in a browser.
declare module '*.ttf' {
  const asset: number | string;
  export default asset;
}

declare module '*.wav' {
  const asset: number | string;
  export default asset;
}

declare module '*.png' {
  const asset: import('react-native').ImageSourcePropType;
  export default asset;
}

declare module '*.jpg' {
  const asset: import('react-native').ImageSourcePropType;
  export default asset;
}
