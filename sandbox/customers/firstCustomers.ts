import type { Address, Customer, Membership } from './customer';

const inOneYear = () => new Date(Date.now() + 365 * 24 * 60 * 60 * 1000);
const lastMonth = () => new Date(Date.now() - 30 * 24 * 60 * 60 * 1000);

const ordinary: Omit<Customer, 'id' | 'email' | 'firstName' | 'lastName'> = {
  password: 'Passw0rd1',
  formerPasswords: [],
  mustResetPassword: false,
  refusedSignIns: 0,
  phoneNumber: '2125550142',
  registered: '2024-01-02T03:04:05',
  secretQuestion: "What is your mother's maiden name?",
  secretAnswer: 'Baker',
  wantsMarketing: true,
  allowsExplicitContent: false,
  favoriteStoreId: '',
  membership: null,
  employeeCard: null,
  addresses: [],
  ownedEbooks: [],
};

const premium = (): Membership => ({
  program: '16',
  programName: 'Premium Membership',
  number: '850001234567',
  expires: inOneYear(),
  rewardDollars: 10,
  stamps: 7,
  isEmailVerified: true,
});

const home = (firstName: string, lastName: string): Address => ({
  id: `${firstName}-home`,
  nickname: 'Home',
  isDefault: true,
  firstName,
  lastName,
  address1: '12 Garden Street',
  address2: 'Apt 3B',
  city: 'Hoboken',
  state: 'NJ',
  postalCode: '07030',
  country: 'US',
  phoneNumber: '2125550142',
});

/** The customers that the sandbox starts with. Its README tells what each is good for. */
export function firstCustomers(): Customer[] {
  const people: Omit<Customer, 'id'>[] = [
    {
      ...ordinary,
      email: 'reader@example.com',
      firstName: 'Ada',
      lastName: 'Reader',
      addresses: [home('Ada', 'Reader')],
    },
    {
      ...ordinary,
      email: 'member@example.com',
      firstName: 'Miles',
      lastName: 'Member',
      addresses: [home('Miles', 'Member')],
      membership: premium(),
    },
    {
      ...ordinary,
      email: 'rewards@example.com',
      firstName: 'Rosa',
      lastName: 'Rewards',
      membership: { ...premium(), program: '19', programName: 'Rewards', rewardDollars: 5, isEmailVerified: false },
    },
    {
      ...ordinary,
      email: 'lapsed@example.com',
      firstName: 'Lena',
      lastName: 'Lapsed',
      membership: { ...premium(), expires: lastMonth() },
    },
    { ...ordinary, email: 'bookseller@example.com', firstName: 'Ben', lastName: 'Bookseller', employeeCard: '700123' },
    { ...ordinary, email: 'ebooks@example.com', firstName: 'Eve', lastName: 'Ebook', ownedEbooks: ['9780000110114'] },
    { ...ordinary, email: 'locked@example.com', firstName: 'Lou', lastName: 'Locked', refusedSignIns: 5 },
    { ...ordinary, email: 'reset@example.com', firstName: 'Remy', lastName: 'Reset', mustResetPassword: true },
  ];
  return people.map((person, index) => ({ ...person, id: String(1001 + index) }));
}
