/** The orders that a list can have: what the customer calls them, and what the gateway does. */
export const wishListSorts = [
  { label: 'Date Added — Most Recent to Oldest', sortBy: 'Newest-Oldest' },
  { label: 'Date Added — Oldest to Most Recent', sortBy: 'Oldest-Newest' },
  { label: 'Price - Low to High', sortBy: 'Low-High' },
  { label: 'Price - High to Low', sortBy: 'High-Low' },
  { label: 'Title - A to Z', sortBy: 'A-Z' },
  { label: 'Title - Z to A', sortBy: 'Z-A' },
];
