const alias = {
  '^#/(.*)$': '<rootDir>/src/$1',
  // The package offers phones a build that Jest can't read.
  '^react-redux$': '<rootDir>/node_modules/react-redux/dist/cjs/index.js',
};

/** What is built holds the same modules again. */
const built = ['<rootDir>/dist/', '<rootDir>/.cache/'];

module.exports = {
  // Starting a local cloud takes a while when all tests do it at once.
  testTimeout: 30_000,
  projects: [
    {
      displayName: 'app',
      modulePathIgnorePatterns: built,
      preset: 'jest-expo',
      testMatch: ['<rootDir>/src/**/*.test.ts?(x)', '<rootDir>/packages/ui-kit/**/*.test.ts?(x)'],
      moduleNameMapper: alias,
      setupFilesAfterEnv: ['<rootDir>/dev/jest/setup.ts'],
    },
    {
      displayName: 'node',
      modulePathIgnorePatterns: built,
      testEnvironment: 'node',
      transform: { '\\.[jt]sx?$': ['babel-jest', { presets: ['babel-preset-expo'] }] },
      // It comes only as a module of the new kind.
      transformIgnorePatterns: ['/node_modules/(?!n2words/)'],
      testMatch: [
        '<rootDir>/packages/{models,utils,service-api}/**/*.test.ts',
        '<rootDir>/dev/**/*.test.ts',
      ],
    },
  ],
};
