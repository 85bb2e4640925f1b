const { createHash } = require('node:crypto');
const { existsSync, readFileSync } = require('node:fs');
const { join, parse, relative } = require('node:path');
const { getImageDimensions } = require('metro/private/lib/imageSize');

const PICTURE = /^(png|jpg|gif|webp|svg)$/;

/** What the bundler writes in the place of a picture or a font: its entry in the register, by which a phone finds it. */
module.exports = {
  getCacheKey: (_, file) =>
    [__filename, file]
      .reduce((hash, path) => hash.update(path).update(readFileSync(path)), createHash('md5'))
      .digest('hex'),
  process(_, file, { config, transformerConfig }) {
    const { dir, name, ext } = parse(file);
    const type = ext.slice(1);
    const asset = {
      __packager_asset: true,
      name,
      type,
      httpServerLocation: `/assets/${relative(config.rootDir, dir)}`,
      hash: name,
      scales: [1, 2, 3].filter((scale) => scale === 1 || existsSync(join(dir, `${name}@${scale}x${ext}`))),
      ...(PICTURE.test(type) && getImageDimensions(type, readFileSync(file), file)),
    };
    const register = `require('${transformerConfig.assetRegistryPath}').registerAsset`;
    return { code: `module.exports = ${register}(${JSON.stringify(asset)});` };
  },
};
