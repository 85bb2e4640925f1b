import type { FastifyInstance } from 'fastify';
import { storesNear } from '../stores/stores';
import { addLine, addOption, cartRecord, dollars, type NewLine } from './cart';
import { admitGuests, type Guest } from './guests';
import { addonGroups, categories, type MenuItem } from './menu';
import { currentOrders, recentOrders } from './orders';
import { isSoldOut } from './stock';
import { isClosed, venueById, venueIdOf, venueRecord, venues } from './venues';

type Search = {
  external_venue_id?: string;
  'external_venue_id[]'?: string | string[];
  search?: string;
  latitude?: string;
  longitude?: string;
  page?: string;
  per_page?: string;
};

type Ids = { Params: { id: string } };

/** Finds cafés, tells their menus, and keeps the customer's cart and orders. */
export async function orderingService(service: FastifyInstance) {
  admitGuests(service, { errors: { base: 'Please sign in again.' } });

  service.get<{ Querystring: Search }>('/users/v1/venues', ({ query }) => ({ venues: findVenues(query) }));
  service.get<Ids>('/users/v1/venues/:id', ({ params }, reply) => {
    const store = venueById(params.id);
    return store ? { venue: venueRecord(store) } : reply.code(404).send({ errors: { base: 'There is no such café.' } });
  });

  service.get('/users/v1/check-ins/current', ({ guest: { venueId } }) => ({
    check_in: venueId ? { venue: { id: venueId } } : {},
  }));
  service.delete('/users/v1/check-ins/current', ({ guest }) => {
    Object.assign(guest, { venueId: null, lines: [] });
    return {};
  });
  service.post<Ids>('/users/v1/venues/:id/check-ins', ({ params, guest }, reply) => {
    const store = venueById(params.id);
    if (!store) return reply.code(404).send({ errors: { base: 'There is no such café.' } });
    if (isClosed(store)) return reply.code(422).send({ errors: { venue: ['closed'] } });
    Object.assign(guest, { venueId: venueIdOf(store), lines: [] });
    return reply.code(201).send({});
  });

  service.get('/users/v1/menus/:menu/categories', () => ({
    categories: categories.map(({ id, name }) => ({ id, name, list_view_photo: null })),
  }));
  service.get<Ids>('/users/v1/menus/:menu/categories/:id/items', ({ params }) => ({
    items: categories.find(({ id }) => id === params.id)?.items.map(itemRecord) ?? [],
  }));
  service.get<Ids>('/users/v1/menus/:menu/addon_groups/:id/addons', ({ params }) => ({
    addons: addonGroups
      .find(({ id }) => id === params.id)
      ?.addons.map(({ id, name, cents, calories, isSoldOut = false }) => ({
        ...{ id, name, price: dollars(cents), alternate_price: null, out_of_stock: isSoldOut },
        calories: String(calories),
      })),
  }));

  service.get('/users/v1/orders/items', ({ guest }) => cartRecord(guest));
  service.post<{ Body: { item?: NewLine } }>('/users/v1/orders/items', ({ body, guest }, reply) => {
    const errors = addLine(guest, body.item ?? {});
    return errors ? reply.code(422).send({ errors }) : reply.code(201).send({});
  });
  service.post<Ids & { Body: { addon?: { menu_addon_id?: string } } }>(
    '/users/v1/orders/items/:id/addons',
    ({ params, body, guest }, reply) => {
      const errors = addOption(guest, params.id, body.addon?.menu_addon_id);
      return errors ? reply.code(422).send({ errors }) : reply.code(201).send({});
    },
  );
  service.delete<Ids>('/users/v1/orders/items/:id', ({ params, guest }, reply) => {
    const others = guest.lines.filter(({ id }) => id !== params.id);
    if (others.length === guest.lines.length)
      return reply.code(404).send({ errors: { base: 'There is no such line.' } });
    guest.lines = others;
    return {};
  });

  service.get('/users/v1/orders/current', ({ guest }) => ({ orders: currentOrders(guest) }));
  service.get('/users/v1/orders', ({ guest }) => ({ orders: recentOrders(guest) }));

  service.get('/identity/user', ({ guest }) => ({ user: userRecord(guest) }));
  service.put<{ Body: UserChange }>('/identity/user', ({ body, guest }, reply) => {
    const { user, first_name: firstName, last_name: lastName } = body;
    const number = user?.qf_member_number;
    if (number !== undefined) {
      const refusal = membershipRefusal(number, guest);
      if (refusal) return reply.code(422).send({ errors: { qf_member_number: [refusal] } });
      guest.membershipNumber = number;
    }
    if (firstName && lastName) Object.assign(guest, { firstName, lastName });
    return { user: userRecord(guest) };
  });
}

function findVenues(query: Search) {
  const numbers = [query.external_venue_id ?? query['external_venue_id[]'] ?? []].flat();
  if (numbers.length > 0) return venues.filter(({ id }) => numbers.includes(id)).map(venueRecord);
  const { search = '', latitude, longitude, page, per_page: perPage = 20 } = query;
  const found =
    latitude && longitude
      ? storesNear({ latitude: Number(latitude), longitude: Number(longitude) }).filter((store) =>
          venues.includes(store),
        )
      : venues.filter(({ name, city }) => `${name} ${city}`.toLowerCase().includes(search.toLowerCase()));
  const first = Math.floor(Number(page ?? 0)) * Number(perPage);
  return found.slice(first, first + Number(perPage)).map(venueRecord);
}

const itemRecord = ({ id, name, description, cents, addonGroups: groupIds }: MenuItem) => ({
  id,
  name,
  description,
  price: dollars(cents),
  out_of_stock: isSoldOut(id),
  list_view_photo: null,
  images: null,
  addon_groups: addonGroups
    .filter((group) => groupIds.includes(group.id))
    .map((group) => ({
      id: group.id,
      name: group.name,
      min_selections: group.min,
      max_selections: group.max,
      exclusivity: group.max === 1,
    })),
});

type UserChange = { user?: { qf_member_number?: string }; first_name?: string; last_name?: string };

/** Who has linked it elsewhere has to ask people for help. */
const LINKED_ELSEWHERE = '850000000000';

/** The app knows the second by its exact text. */
function membershipRefusal(number: string, { customer }: Guest) {
  if (number === LINKED_ELSEWHERE) {
    return 'OVER LIMIT Account Cannot Be Linked. Please call Customer Service at 1-800-555-READ (7323)';
  }
  return customer.membership?.number === number ? null : 'This is no membership number.';
}

const userRecord = ({ customer, firstName, lastName, membershipNumber }: Guest) => ({
  id: `u${customer.id}`,
  email: customer.email,
  first_name: firstName,
  last_name: lastName,
  phone: customer.phoneNumber,
  phone_verified: Boolean(customer.phoneNumber),
  qf_member_is_valid: membershipNumber !== null,
  qf_member_number: membershipNumber,
});
