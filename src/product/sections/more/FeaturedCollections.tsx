export type FeaturedCollectionsProps = { collections: readonly { name?: string; url?: string }[] };

export function FeaturedCollections(_: FeaturedCollectionsProps) {
  return null;
}
