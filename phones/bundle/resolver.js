/** As the bundler does: where a package has a file of its own for React Native, phones take that one. */
module.exports = (path, options) =>
  options.defaultResolver(path, {
    ...options,
    packageFilter: ({ 'react-native': own, main, ...about }) => ({
      ...about,
      main: typeof own === 'string' ? own : main,
    }),
  });
