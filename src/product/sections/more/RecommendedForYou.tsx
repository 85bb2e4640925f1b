export type RecommendedForYouProps = { ean: string };

export function RecommendedForYou(_: RecommendedForYouProps) {
  return null;
}
