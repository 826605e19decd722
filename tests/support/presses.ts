/**
 * A press that follows the last one at once is taken for its second half and does nothing, but a story presses as fast as
 * the machine allows. So what its pointer approaches at the same place stays covered for a moment, and the story waits
 * like a person; and whenever it lets Enter or Space go, another key is pressed.
 */
export function pressLikePeople(): void {
  const moment = 600;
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
  const onClick = (event: MouseEvent) => {
    // What falls through a covered control is no press: the next try would wait for it in turn, without end.
    if (event.detail && controlAt(event.target)) last = event;
  };
  window.addEventListener('click', onClick, true);
  const onKeyUp = ({ key }: KeyboardEvent) => {
    if (key === 'Enter' || key === ' ') setTimeout(() => dispatchEvent(new KeyboardEvent('keydown', { key: 'Shift' })));
  };
  window.addEventListener('keyup', onKeyUp, true);
  for (const name of ['pointerover', 'pointermove'] as const) window.addEventListener(name, onApproach, true);
}
