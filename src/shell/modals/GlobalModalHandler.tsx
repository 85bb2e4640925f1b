/** Shows the global modal that a feature has raised. */
export function GlobalModalHandler() {
  return null;
}
