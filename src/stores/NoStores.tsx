/*
 * Fills an empty store list with a notice that offers shipping instead.
 */
import { EmptyListPlaceholder } from '#/ui/sections/EmptyListPlaceholder';

export const NoStores = () => (
  <EmptyListPlaceholder
    description="Unfortunately there is no store nearby. We’re happy to ship your order to your door!"
    title="No Stores Nearby"
  />
);
