/** Records what the app tells; nothing leaves the test. */
export const analytics = {
  track: jest.fn(),
  screen: jest.fn(),
  identify: jest.fn(),
  logout: jest.fn(),
};
