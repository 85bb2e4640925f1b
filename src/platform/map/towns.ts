/*
 * Turns three texts into one list of towns, each with the least scale at which its name may
 * appear. The texts are read once, when the module loads. Their order carries meaning: the ground
 * of the browser's map goes through the list from the front and gives a name room only where no
 * earlier one has taken it. A town's index there also serves as its key, since names such as
 * Portland, Salem and Vancouver occur twice.
 */
import type { Position } from '#/platform/location';

export type Town = Position & {
  name: string;
  /** How many pixels wide the world has to be before the town is worth a word. */
  leastScale: number;
};

/** Towns as "Name latitude longitude", the largest first. */
const everywhere = `
New York 40.71 -74.01, Los Angeles 34.05 -118.24, Chicago 41.88 -87.63, Houston 29.76 -95.37, Phoenix 33.45 -112.07,
Philadelphia 39.95 -75.17, San Antonio 29.42 -98.49, San Diego 32.72 -117.16, Dallas 32.78 -96.8, Seattle 47.61 -122.33,
San Francisco 37.77 -122.42, Denver 39.74 -104.99, Washington 38.91 -77.04, Boston 42.36 -71.06, Atlanta 33.75 -84.39,
Miami 25.76 -80.19, Minneapolis 44.98 -93.27, Detroit 42.33 -83.05, St. Louis 38.63 -90.2, Kansas City 39.1 -94.58,
New Orleans 29.95 -90.07, Salt Lake City 40.76 -111.89, Portland 45.52 -122.68, Charlotte 35.23 -80.84,
Nashville 36.16 -86.78, Las Vegas 36.17 -115.14, Honolulu 21.31 -157.86, Anchorage 61.22 -149.9, Toronto 43.65 -79.38,
Montreal 45.5 -73.57`;

/**
 * These join in from a scale of 9000, at which a panel 390 pixels wide shows 15.6 degrees of
 * longitude.
 */
const inTheirState = `
Austin 30.27 -97.74, Jacksonville 30.33 -81.66, Columbus 39.96 -83, Indianapolis 39.77 -86.16, Milwaukee 43.04 -87.91,
Memphis 35.15 -90.05, Baltimore 39.29 -76.61, Louisville 38.25 -85.76, Albuquerque 35.08 -106.65, Tucson 32.22 -110.97,
Sacramento 38.58 -121.49, Fresno 36.74 -119.79, Omaha 41.26 -95.93, Raleigh 35.78 -78.64, Cleveland 41.5 -81.69,
Pittsburgh 40.44 -80, Cincinnati 39.1 -84.51, Tampa 27.95 -82.46, Orlando 28.54 -81.38, Oklahoma City 35.47 -97.52,
Tulsa 36.15 -95.99, Wichita 37.69 -97.34, El Paso 31.76 -106.49, Buffalo 42.89 -78.88, Rochester 43.16 -77.61,
Syracuse 43.05 -76.15, Albany 42.65 -73.76, Hartford 41.76 -72.67, Providence 41.82 -71.41, Richmond 37.54 -77.44,
Norfolk 36.85 -76.29, Charleston 32.78 -79.93, Savannah 32.08 -81.09, Birmingham 33.52 -86.8, Mobile 30.69 -88.04,
Jackson 32.3 -90.18, Little Rock 34.75 -92.29, Knoxville 35.96 -83.92, Des Moines 41.59 -93.62, Madison 43.07 -89.4,
Green Bay 44.51 -88.02, Grand Rapids 42.96 -85.66, Duluth 46.79 -92.1, Fargo 46.88 -96.79, Sioux Falls 43.55 -96.73,
Rapid City 44.08 -103.23, Billings 45.78 -108.5, Cheyenne 41.14 -104.82, Boise 43.62 -116.2, Spokane 47.66 -117.43,
Reno 39.53 -119.81, Eugene 44.05 -123.09, Burlington 44.48 -73.21, Portland 43.66 -70.26, Manchester 42.99 -71.46,
Ottawa 45.42 -75.7, Vancouver 49.28 -123.12`;

/**
 * These wait for a scale of 70,000, about 2 degrees across 390 pixels. Reaching it isn't enough
 * beside a larger town: Brooklyn then stands only some 15 pixels below New York and 12 to its
 * right, so its name stays away until the scale is near 110,000 and the two are more than 24
 * pixels apart in height.
 */
const nearby = `
Brooklyn 40.65 -73.95, Queens 40.72 -73.81, The Bronx 40.85 -73.87, Staten Island 40.58 -74.15, Newark 40.74 -74.17,
Yonkers 40.94 -73.87, Paterson 40.92 -74.17, Hempstead 40.71 -73.62, White Plains 41.03 -73.76, Stamford 41.05 -73.54,
New Haven 41.31 -72.92, New Brunswick 40.49 -74.45, Trenton 40.22 -74.76, Poughkeepsie 41.7 -73.92,
Cambridge 42.38 -71.12, Quincy 42.25 -71, Salem 42.52 -70.9, Newton 42.34 -71.21, Lowell 42.63 -71.32,
Worcester 42.26 -71.8, Springfield 42.1 -72.59, Camden 39.93 -75.12, Wilmington 39.74 -75.55, Allentown 40.61 -75.47,
Atlantic City 39.36 -74.42, Arlington 38.88 -77.1, Annapolis 38.98 -76.49, Durham 35.99 -78.9, Evanston 42.05 -87.69,
Oak Park 41.89 -87.78, Naperville 41.75 -88.15, Joliet 41.53 -88.08, Gary 41.59 -87.35, St. Paul 44.95 -93.09,
Bloomington 44.84 -93.3, Ann Arbor 42.28 -83.74, Akron 41.08 -81.52, Dayton 39.76 -84.19, Oakland 37.8 -122.27,
Berkeley 37.87 -122.27, San Jose 37.34 -121.89, Daly City 37.69 -122.47, San Mateo 37.56 -122.32, Palo Alto 37.44 -122.14,
Sausalito 37.86 -122.49, San Rafael 37.97 -122.53, Santa Cruz 36.97 -122.03, Long Beach 33.77 -118.19,
Santa Monica 34.02 -118.49, Pasadena 34.15 -118.14, Anaheim 33.84 -117.91, Riverside 33.95 -117.4,
Santa Barbara 34.42 -119.7, Tacoma 47.25 -122.44, Bellevue 47.61 -122.2, Everett 47.98 -122.2, Olympia 47.04 -122.9,
Beaverton 45.49 -122.8, Gresham 45.5 -122.43, Vancouver 45.63 -122.67, Salem 44.94 -123.04, Boulder 40.01 -105.27,
Colorado Springs 38.83 -104.82, Provo 40.23 -111.66, Scottsdale 33.49 -111.93, Mesa 33.42 -111.83, Fort Worth 32.76 -97.33,
Plano 33.02 -96.7, Galveston 29.3 -94.8, Baton Rouge 30.45 -91.19, Fort Lauderdale 26.12 -80.14,
West Palm Beach 26.71 -80.05`;

/**
 * The name is whatever holds no digit, so "St. Louis 38.63 -90.2" keeps its dot and its space. The
 * pattern wants a latitude without a sign and a longitude with a minus: a town south of the
 * equator or east of Greenwich would not match, and would be left out without an error. The comma
 * and the line break after an entry are consumed with it, so trimming matters for the first name,
 * which follows the break that opens the text.
 */
const read = (text: string, leastScale: number): Town[] =>
  [...text.matchAll(/(\D+) ([\d.]+) (-[\d.]+)(?:,\s*|$)/g)].map(([, name = '', latitude, longitude]) => ({
    name: name.trim(),
    latitude: Number(latitude),
    longitude: Number(longitude),
    leastScale,
  }));

/**
 * A least scale of 0 lets the first group through at any zoom, as a view's scale never falls below
 * 360. Put behind the others, these cities would lose their names to their own suburbs.
 */
export const towns = [...read(everywhere, 0), ...read(inTheirState, 9000), ...read(nearby, 70_000)];
