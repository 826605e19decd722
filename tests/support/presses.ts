/**
 * A press that follows the last one at once is taken for its second half and does nothing, but a story presses as fast as
 * the machine allows. So what its pointer approaches at the same place stays covered for a moment, and the story waits
 * like a person; and before it presses Enter or Space, another key is pressed.
 */
export function pressLikePeople(): void {
  // Hardly longer than the program's own: a press that falls through a covered control counts there, too, and the next
  // try, half a second later, must not find it covered in turn.
  const moment = 510;
  let last: MouseEvent | undefined;
  const controlAt = (target: EventTarget | null) =>
    target instanceof Element
      ? (target.closest<HTMLElement>('label') ?? target.closest<HTMLElement>('a, button, summary, input, select'))
      : null;
  const onApproach = ({ target, clientX, clientY, timeStamp }: PointerEvent) => {
    if (!last) return;
    const left = last.timeStamp + moment - timeStamp;
    if (left < 0 || Math.hypot(clientX - last.clientX, clientY - last.clientY) > 20) return;
    const control = controlAt(target);
    // A box may be ticked and cleared as quickly as one likes.
    if (!control || (control === controlAt(last.target) && !control.matches('a, button, summary'))) return;
    control.style.pointerEvents = 'none';
    setTimeout(() => {
      control.style.pointerEvents = '';
    }, left);
  };
  const onPress = (event: MouseEvent) => {
    if (event.detail) last = event;
  };
  const onKeyDown = ({ key, repeat }: KeyboardEvent) => {
    if (!repeat && (key === 'Enter' || key === ' ')) dispatchEvent(new KeyboardEvent('keydown', { key: 'Shift' }));
  };
  for (const name of ['mousedown', 'click'] as const) window.addEventListener(name, onPress, true);
  window.addEventListener('keydown', onKeyDown, true);
  for (const name of ['pointerover', 'pointermove'] as const) window.addEventListener(name, onApproach, true);
}
