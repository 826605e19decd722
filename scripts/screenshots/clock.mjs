// Loaded before the sample server, to let its time begin at the instant that ORVANO_NOW names.
const shift = Date.parse(process.env.ORVANO_NOW) - Date.now();

globalThis.Date = new Proxy(Date, {
  construct: (RealDate, values) => new RealDate(...(values.length > 0 ? values : [RealDate.now() + shift])),
  get: (RealDate, name) => (name === 'now' ? () => RealDate.now() + shift : RealDate[name]),
});
