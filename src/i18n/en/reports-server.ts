/** What the server says about reports. */
const texts = {
  'Nieznany okres raportu.': 'Unknown report period.',
};

export default texts;
