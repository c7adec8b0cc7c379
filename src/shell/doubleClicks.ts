/** What was pressed, and where. The control stays where its press draws anew what lies in it. */
let first: { control: Element; x: number; y: number } | undefined;

/**
 * Takes a double click for one press where the first click has covered or removed what was pressed. The second would
 * close the dialog that has just opened, or press what has come under the pointer.
 */
function dropStrayPress(event: MouseEvent): void {
  const { type, detail, target, clientX: x, clientY: y } = event;
  if (type === 'mousedown' && detail === 1) {
    const control = target instanceof Element && target.closest('a, button, label, [role]');
    first = control ? { control, x, y } : undefined;
  }
  if (detail < 2 || !first || first.control.contains(document.elementFromPoint(first.x, first.y))) return;
  event.preventDefault();
  event.stopImmediatePropagation();
}

for (const type of ['mousedown', 'click'] as const) window.addEventListener(type, dropStrayPress, true);
