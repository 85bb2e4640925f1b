/** What kind of body a reply has, for the log: its shape, never its contents. */
export function summarizeData(data: unknown) {
  if (!data) return '(no data)';
  if (typeof data === 'string') return `string of ${data.length} chars`;
  if (typeof data !== 'object') return `is of type '${typeof data}'`;
  if (!Array.isArray(data)) return `keys ${Object.keys(data)}`;
  if (data.length === 0) return 'empty array.';
  const [first] = data;
  const shape =
    first && typeof first === 'object' ? `'s keys { ${Object.keys(first)} }` : ` is of type '${typeof first}'`;
  return `array[${data.length}], first member${shape}`;
}
