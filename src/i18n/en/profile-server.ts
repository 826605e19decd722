/** What the server says of transfers. */
const texts = {
  'Ten zapis jest już zakończony.': 'This enrollment has already ended.',
  'Ta osoba ma już ofertę miejsca w tej grupie. Najpierw odpowiedz na ofertę.':
    'This person has already been offered a place in this group. Respond to the offer first.',
  'Potwierdź przeniesienie.': 'Confirm the transfer.',
  'Miejsca lub należności zmieniły się. Sprawdź nowy podgląd i potwierdź ponownie.':
    'The places or amounts due have changed. Check the new preview and confirm again.',
  'Uczestnik zostaje w obecnej grupie i czeka na miejsce w nowej.':
    'The participant stays in the current group and is waiting for a place in the new one.',
  'Uczestnik został przeniesiony do nowej grupy.': 'The participant has been transferred to the new group.',
};

/**
 * The last two entries describe different outcomes of a transfer: in one the participant keeps the
 * current group and waits for a place in the new one, in the other the move is done. Swapping them
 * would tell a family that a place is held when it is not.
 */
export default texts;
