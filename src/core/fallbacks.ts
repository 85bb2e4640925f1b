/** Given out wherever there is nothing: always the same two, so that no screen redraws for nothing. */
export const emptyRecord: Readonly<Record<string, never>> = Object.freeze({});
export const emptyList: readonly never[] = Object.freeze([]);
