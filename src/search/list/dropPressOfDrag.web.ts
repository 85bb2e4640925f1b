/** In a browser, the end of a drag clicks what the drag has begun on. Called during a drag, this keeps that click away. */
export function dropPressOfDrag() {
  const drop = (event: Event) => event.stopPropagation();
  document.addEventListener('click', drop, { capture: true, once: true });
  // A drag that leaves the window ends without a click.
  const end = () => setTimeout(() => document.removeEventListener('click', drop, { capture: true }));
  document.addEventListener('pointerup', end, { capture: true, once: true });
}
