/*
 * Flattens credits, which are names grouped by role, into one list of linked names in the order of
 * the roles.
 */
import { authorPage, nameSearch } from '../addresses';
import { lives } from '../people';
import type { Credits, Product } from '../product';

export type Contributor = { name: string; role: string; url: string };

/**
 * Names with an entry in `lives` get an author page, others a search for the name.
 */
const pageOf = (name: string) => (name in lives ? authorPage(name) : nameSearch(name, 'P_key_Contributor_List'));

export const contributorsIn = (credits: Credits): Contributor[] =>
  Object.entries(credits).flatMap(([role, names]) => names.map((name) => ({ name, role, url: pageOf(name) })));

/**
 * The product's own credits replace the work's list for the same role; they are not joined to it.
 */
export const contributorsOf = ({ work, credits = {} }: Product) => contributorsIn({ ...work.credits, ...credits });
