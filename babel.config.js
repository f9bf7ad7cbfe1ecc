module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  // Jest cannot run import(); everywhere else it is what splits the bundle.
  plugins: api.env('test') ? ['@babel/plugin-transform-dynamic-import'] : [],
});
