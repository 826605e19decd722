/** The step bar and the captions of a drill's drawing. */
const texts = {
  Ustawienie: 'Setup',
  'Krok {0} z {1}': 'Step {0} of {1}',
  'Poprzedni krok rysunku': 'Previous diagram step',
  'Następny krok rysunku': 'Next diagram step',
};

export default texts;
