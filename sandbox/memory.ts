const beginnings: (() => void)[] = [];

/** Something that the sandbox remembers between calls. A reset brings it back to how it began. */
export function remember<T>(begin: () => T): { current: T } {
  const memory = { current: begin() };
  beginnings.push(() => {
    memory.current = begin();
  });
  return memory;
}

export function forgetEverything() {
  for (const begin of beginnings) begin();
}
