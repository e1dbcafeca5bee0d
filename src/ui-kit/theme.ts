/** The few colours and the font of texts that are laid over pictures and blurred screens. */
export const theme = {
  colors: {
    black: '#000000',
    boulder: '#747474',
    'dodger-blue': '#38b4ff',
    grey: '#B6B6B6',
    'gun-powder': '#4b495b',
    orchre: '#e2c64b',
    pink: '#ea90ff',
    rust: '#df674c',
    shark: '#262628',
    silver: '#BDBDBD',
    white: '#FFFFFF',
  },
  fontFamily: { 'circular-std': ['CircularStd-Book', 'sans-serif'] },
} as const;
