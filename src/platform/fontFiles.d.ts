/// <reference types="expo/types/metro-require" />

declare module '*.ttf' {
  // Metro answers the import of an asset with its number.
  const file: number;
  export default file;
}

declare module '*.woff2' {
  const file: number;
  export default file;
}
