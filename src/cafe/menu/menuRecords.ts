/*
 * Turns the café service's menu records into the shapes that the app uses. Three normalizers, one
 * each for categories, items and item options, take a raw record and give a new object; they share
 * no state and don't call each other. An id goes through `needed`, while a missing text becomes ''
 * and a missing stock flag false. Prices and image addresses have no fallback and stay undefined.
 */
import { asNumber, needed, readList } from '#/core/http/records';
import type { Amount, Id } from '../wire';

export type CafeCategory = { id: Id; name: string; imageUrl?: string };

export type CafeItem = {
  id: Id;
  name: string;
  description: string;
  price?: Amount;
  outOfStock: boolean;
  imageUrl?: string;
  coverImageUrl?: string;
  /** What can be chosen for it, and how much of each. */
  addonGroups: AddonGroup[];
};

/**
 * A bound that the record lacks stays undefined, which is not the same as 0.
 */
type AddonGroup = { id: Id; name: string; minSelection?: number; maxSelection?: number; exclusivity?: unknown };

export type CafeItemOption = {
  id: Id;
  name: string;
  price?: Amount;
  alternatePrice?: Amount;
  outOfStock: boolean;
  calories: number;
};

export type RawCategory = { id: Id; name?: string; list_view_photo?: { large_url?: string } };

export const categoryNormalizer = (category: RawCategory): CafeCategory => ({
  id: needed(category.id),
  name: category.name ?? '',
  imageUrl: category.list_view_photo?.large_url,
});

export type RawItem = {
  id: Id;
  name?: string;
  description?: string;
  price?: Amount;
  out_of_stock?: boolean;
  list_view_photo?: { original_url?: string };
  images?: { cover?: string };
  addon_groups?: {
    id: Id;
    name?: string;
    min_selections?: number;
    max_selections?: number;
    exclusivity?: unknown;
  }[];
};

/**
 * Each add-on group is read inside the inner `readList`, so one without an id drops out alone and
 * the item keeps its other groups.
 */
export const itemNormalizer = (item: RawItem): CafeItem => ({
  id: needed(item.id),
  name: item.name ?? '',
  description: item.description ?? '',
  price: item.price,
  outOfStock: item.out_of_stock ?? false,
  imageUrl: item.list_view_photo?.original_url,
  coverImageUrl: item.images?.cover,
  addonGroups: readList(item.addon_groups, (group) => ({
    id: needed(group.id),
    name: group.name ?? '',
    minSelection: group.min_selections,
    maxSelection: group.max_selections,
    exclusivity: group.exclusivity,
  })),
});

export type RawItemOption = {
  id: Id;
  name?: string;
  price?: Amount;
  alternate_price?: Amount;
  out_of_stock?: boolean;
  calories?: unknown;
};

/**
 * `calories` arrives as unknown; where `asNumber` finds no value it becomes 0, so 0 can also mean
 * that nothing usable was sent.
 */
export const itemOptionNormalizer = (option: RawItemOption): CafeItemOption => ({
  id: needed(option.id),
  name: option.name ?? '',
  price: option.price,
  alternatePrice: option.alternate_price,
  outOfStock: option.out_of_stock ?? false,
  calories: asNumber(option.calories) ?? 0,
});
