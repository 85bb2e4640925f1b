/** The accidents that a protection plan pays for. */
export const ACCIDENTS = ['Drops', 'Spills', 'Power surges & electrical failure'];
