/** As the bundler does: where a package has a file of its own for React Native, phones take that one. */
module.exports = (path, options) =>
  options.defaultResolver(path, {
    ...options,
    packageFilter: ({ exports, ...about }) => ({
      ...about,
      main: typeof about['react-native'] === 'string' ? about['react-native'] : about.main,
      ...(about.name !== 'react-native' && { exports }),
    }),
  });
