export const BrowseResultsWithFilter = (_: { browseUrl: string }) => null;
