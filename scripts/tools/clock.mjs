/** A Wednesday afternoon in the middle of a semester, when the sample organization's day is full. */
export const usualAfternoon = '2026-10-14T16:20:00+02:00';

/** Moves the date by so many milliseconds and lets it run on. It also runs in a page, so it names nothing outside. */
export function shiftClock(shift) {
  if (!shift) return;
  globalThis.Date = new Proxy(Date, {
    construct: (RealDate, values, Made) =>
      Reflect.construct(RealDate, values.length > 0 ? values : [RealDate.now() + shift], Made),
    get: (RealDate, name) => (name === 'now' ? () => RealDate.now() + shift : RealDate[name]),
  });
}
