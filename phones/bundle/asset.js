const { basename, extname } = require('node:path');

/** What the bundler writes in the place of a picture or a font: its entry in the register, by which a phone finds it. */
module.exports = {
  process(_, file, { transformerConfig }) {
    const type = extname(file);
    const asset = {
      __packager_asset: true,
      name: basename(file, type),
      type: type.slice(1),
      httpServerLocation: '/assets',
      hash: file,
      scales: [1],
      width: 100,
      height: 100,
    };
    const register = `require('${transformerConfig.assetRegistryPath}').registerAsset`;
    return { code: `module.exports = ${register}(${JSON.stringify(asset)});` };
  },
};
