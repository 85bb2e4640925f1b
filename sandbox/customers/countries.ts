/** Where the shop delivers to. */
export const countries = {
  US: 'United States',
  AU: 'Australia',
  CA: 'Canada',
  FR: 'France',
  DE: 'Germany',
  IE: 'Ireland',
  JP: 'Japan',
  NZ: 'New Zealand',
  GB: 'United Kingdom',
};

/**
 * Each entry is a code of two letters, one space and the name, with a comma and white space before
 * the next. byCode relies on exactly this form.
 */
const statesOfUs = `AL Alabama, AK Alaska, AZ Arizona, AR Arkansas, CA California, CO Colorado, CT Connecticut, DE Delaware,
DC District of Columbia, FL Florida, GA Georgia, GU Guam, HI Hawaii, ID Idaho, IL Illinois, IN Indiana, IA Iowa, KS Kansas,
KY Kentucky, LA Louisiana, ME Maine, MD Maryland, MA Massachusetts, MI Michigan, MN Minnesota, MS Mississippi, MO Missouri,
MT Montana, NE Nebraska, NV Nevada, NH New Hampshire, NJ New Jersey, NM New Mexico, NY New York, NC North Carolina,
ND North Dakota, OH Ohio, OK Oklahoma, OR Oregon, PA Pennsylvania, PR Puerto Rico, RI Rhode Island, SC South Carolina,
SD South Dakota, TN Tennessee, TX Texas, UT Utah, VT Vermont, VA Virginia, VI Virgin Islands, WA Washington, WV West Virginia,
WI Wisconsin, WY Wyoming, AA Armed Forces Americas, AE Armed Forces Europe, AP Armed Forces Pacific`;

/**
 * Same form as the states; a line break after a comma is as good as a space.
 */
const provincesOfCanada = `AB Alberta, BC British Columbia, MB Manitoba, NB New Brunswick, NL Newfoundland and Labrador,
NT Northwest Territories, NS Nova Scotia, NU Nunavut, ON Ontario, PE Prince Edward Island, QC Quebec, SK Saskatchewan,
YT Yukon`;

/**
 * Cuts by position: "NY New York" gives the code "NY" from the first two characters and "New York"
 * from the fourth on. Names may hold spaces, but a comma followed by a space would split one in
 * two.
 */
const byCode = (list: string) =>
  Object.fromEntries(list.split(/,\s+/).map((entry) => [entry.slice(0, 2), entry.slice(3)]));

/** Names by code; none for a country that is written without them. */
export const statesByCountry: Record<string, Record<string, string>> = {
  US: byCode(statesOfUs),
  CA: byCode(provincesOfCanada),
};
