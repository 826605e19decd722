/** What the server says about exercises. */
const texts = {
  'To ćwiczenie jest już w archiwum.': 'This exercise is already archived.',
};

export default texts;
