export type MenuItem = {
  id: string;
  name: string;
  description: string;
  cents: number;
  calories: number;
  addonGroups: string[];
  /** How many there are today. More may stand in a cart: whoever orders first gets them. */
  left?: number;
};

export type Addon = { id: string; name: string; cents: number; calories: number; isSoldOut?: boolean };

type AddonGroup = { id: string; name: string; min: number; max: number; addons: Addon[] };

type Category = { id: string; name: string; items: MenuItem[] };

export const addonGroups: AddonGroup[] = [
  {
    id: 'size',
    name: 'Size',
    min: 1,
    max: 1,
    addons: [
      { id: 'tall', name: 'Tall', cents: 0, calories: 0 },
      { id: 'grande', name: 'Grande', cents: 60, calories: 50 },
      { id: 'venti', name: 'Venti', cents: 110, calories: 100 },
    ],
  },
  {
    id: 'milk',
    name: 'Milk',
    min: 0,
    max: 1,
    addons: [
      { id: 'whole', name: 'Whole Milk', cents: 0, calories: 30 },
      { id: 'oat', name: 'Oat Milk', cents: 70, calories: 20 },
      { id: 'almond', name: 'Almond Milk', cents: 70, calories: 10, isSoldOut: true },
    ],
  },
  {
    id: 'extras',
    name: 'Extras',
    min: 0,
    max: 3,
    addons: [
      { id: 'shot', name: 'Extra Shot', cents: 90, calories: 5 },
      { id: 'vanilla', name: 'Vanilla Syrup', cents: 65, calories: 80 },
      { id: 'cream', name: 'Whipped Cream', cents: 50, calories: 110 },
    ],
  },
];

const drink = ['size', 'milk', 'extras'];

/** Every café has the same menu. The README tells what some items are good for. */
export const categories: Category[] = [
  {
    id: 'hot-drinks',
    name: 'Hot Drinks',
    items: [
      item('latte', 'Latte', 'Espresso under steamed milk, and a chapter’s worth of foam.', 495, 190, drink),
      item('cappuccino', 'Cappuccino', 'More foam than milk, for people who skip to the end.', 475, 130, drink),
      item('breakfast-tea', 'Breakfast Tea', 'A whole pot. Nobody here will hurry you.', 350, 0, ['milk']),
      item('cocoa', 'Hot Cocoa', 'Dark chocolate, melted slowly.', 450, 370, ['size', 'extras']),
    ],
  },
  {
    id: 'cold-drinks',
    name: 'Cold Drinks',
    items: [
      item('cold-brew', 'Cold Brew', 'Steeped overnight, like most good plots.', 465, 5, drink),
      item('lemonade', 'Lemonade', 'Pressed this morning.', 395, 120, ['size']),
    ],
  },
  {
    id: 'bakery',
    name: 'Bakery',
    items: [
      item('croissant', 'Butter Croissant', 'Leaves crumbs between the pages.', 375, 310),
      item('lemon-tart', 'Lemon Tart', 'Two a day, and they are worth an early visit.', 595, 420, [], 2),
      item('scone', 'Currant Scone', 'With clotted cream. Gone by ten most days.', 425, 390, [], 0),
    ],
  },
];

function item(
  id: string,
  name: string,
  description: string,
  cents: number,
  calories: number,
  groups: string[] = [],
  left?: number,
): MenuItem {
  return { id, name, description, cents, calories, addonGroups: groups, left };
}

export const items = categories.flatMap((category) => category.items);
export const itemById = (id: string) => items.find((each) => each.id === id);

export const addons = addonGroups.flatMap((group) => group.addons.map((addon) => ({ ...addon, group: group.id })));
export const addonById = (id: string) => addons.find((each) => each.id === id);
