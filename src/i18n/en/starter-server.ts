/** What the server says in the starter library. */
const texts = {
  'Wybierz co najmniej jeden pakiet.': 'Choose at least one pack.',
};

export default texts;
