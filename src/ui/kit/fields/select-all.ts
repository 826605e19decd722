/**
 * For a field that has just taken the focus, and whose text is replaced or copied as a whole. The first tap on it selects
 * all as well; only the next one places the cursor. Browsers place theirs once a tap is over: Safari also after the one
 * that brought the focus, all of them where the focus stood already.
 */
export function selectAll(field: HTMLInputElement): void {
  const { value } = field;
  let isDue = true;
  const selectAgain = () => {
    if (isDue && document.activeElement === field && field.value === value) field.select();
    isDue = false;
  };
  field.select();
  field.addEventListener('click', () => setTimeout(selectAgain), { once: true });
  // On a busy device the first key comes before that.
  field.addEventListener('keydown', selectAgain, { once: true });
}
