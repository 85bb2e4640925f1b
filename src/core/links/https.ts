import { config, deployment } from '#/core/config/config';

/** Sites of ours that are set up with http itself, as they are in development. */
const plainSites = Object.values({ ...config.api.atgGateway, ...deployment }).flatMap(
  (setting) => /^http:\/\/[^/]+/.exec(String(setting)) ?? [],
);

/** Phones let a release load nothing over plain http, neither a picture nor a page. */
export const withHttps = (address: string) =>
  plainSites.some((site) => address.startsWith(`${site}/`)) ? address : address.replace(/^http:\/\//i, 'https://');
