module.exports = (api) => {
  // Jest runs modules of the old kind, which can't import one another later on by themselves.
  const plugins = api.env('test') ? ['@babel/plugin-transform-dynamic-import'] : [];
  return { presets: ['babel-preset-expo'], plugins };
};
