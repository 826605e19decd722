/** What the server says about tournaments, and its names of their rounds. */
const texts = {
  'Brak uprawnień do turniejów': 'You do not have tournament permissions',
  'Nie znaleziono turnieju': 'Tournament not found',
  'Turnieje konfiguruje administrator lub kierownik': 'Tournaments are set up by an administrator or a manager',
  'Turniej został zmieniony przez inną osobę. Odśwież widok i spróbuj ponownie.':
    'Someone else has changed the tournament. Refresh the view and try again.',
  'Osoba obsługująca turniej musi być prowadzącym lub administratorem tej organizacji':
    'Tournament staff must be instructors or administrators of this organization',
  'Harmonogram jest już wygenerowany. Zresetuj go (o ile nie wpisano wyników), aby zmienić listę uczestników.':
    'The schedule has already been generated. Reset it (if no results have been entered) to change the list of participants.',
  'Uczestnik nie należy do tej organizacji': 'The participant does not belong to this organization',
  'Ten turniej przyjmuje zgłoszenia indywidualne — wybierz uczestników':
    'This tournament takes individual entries — choose participants',
  'Wybierz co najmniej jednego uczestnika': 'Choose at least one participant',
  'Uczestnik jest już zgłoszony do tego turnieju': 'The participant is already entered in this tournament',
  'Ten turniej przyjmuje drużyny — podaj nazwę i skład': 'This tournament takes teams — enter a name and a line-up',
  'Podaj nazwę drużyny i jej skład': "Enter the team's name and line-up",
  'Drużyna o tej nazwie jest już zgłoszona': 'A team with this name is already entered',
  'Zawodnik gra już w innej drużynie tego turnieju': 'The player already plays for another team in this tournament',
  'Turniej może mieć maksymalnie {0} zgłoszeń': 'A tournament can have at most {0} entries',
  'Turniej został anulowany. Przywróć go przed generowaniem harmonogramu.':
    'The tournament has been cancelled. Restore it before generating the schedule.',
  'Wpisano już wyniki — harmonogramu nie można wygenerować ponownie':
    'Results have already been entered, so the schedule cannot be generated again',
  'Dodaj co najmniej dwa zgłoszenia, aby wygenerować harmonogram': 'Add at least two entries to generate the schedule',
  'Minimalna liczba zgłoszeń dla tego formatu: {0}.': 'Minimum number of entries for this format: {0}.',
  'Harmonogram nie został jeszcze wygenerowany': 'The schedule has not been generated yet',
  'Wpisano już wyniki — harmonogramu nie można zresetować':
    'Results have already been entered — the schedule cannot be reset',
  'Turniej jest już anulowany': 'The tournament is already cancelled',
  'Turniej nie jest anulowany': 'The tournament is not cancelled',
  'Wskazany zwycięzca jest sprzeczny z wpisanym wynikiem': 'The chosen winner contradicts the entered score',
  'W drabince remis musi zostać rozstrzygnięty — wskaż zwycięzcę (np. po dogrywce lub rzutach karnych)':
    'A draw in the bracket must be decided — choose the winner (for example, after extra time or penalties)',
  'W rozgrywkach ligowych remis nie ma zwycięzcy. Usuń wskazanie zwycięzcy.':
    'A league draw has no winner. Remove the chosen winner.',
  'Wyniki wpisuje organizator lub osoba przypisana do tego turnieju':
    'Results are entered by the organizer or a person assigned to this tournament',
  'Turniej został anulowany. Przywróć go, aby wpisywać wyniki.':
    'The tournament has been cancelled. Restore it to enter results.',
  'Nie znaleziono meczu': 'Match not found',
  'Wynik tego meczu został zmieniony przez inną osobę. Odśwież widok i spróbuj ponownie.':
    "Someone else has changed this match's result. Refresh the view and try again.",
  'Ten mecz ma wolny los — nie wymaga wyniku': 'This match is a bye — it needs no result',
  'Rywale tego meczu nie są jeszcze znani. Wpisz najpierw wyniki poprzedniej rundy.':
    "The opponents in this match are not known yet. Enter the previous round's results first.",
  'Następna runda jest już rozegrana — nie można zmienić zwycięzcy tego meczu. Najpierw wycofaj wynik w kolejnej rundzie.':
    'The next round has already been played — the winner of this match cannot be changed. Withdraw the result in the next round first.',
  Finał: 'Final',
  Półfinał: 'Semi-final',
  Ćwierćfinał: 'Quarter-final',
  '1/8 finału': 'Round of 16',
  '1/16 finału': 'Round of 32',
  '1/32 finału': 'Round of 64',
  'Kolejka {0}': 'Round {0}',
  'Runda {0}': 'Round {0}',
  'Ten wynik jest zablokowany, bo utworzono już następną fazę.':
    'This result is locked because the next phase has been created.',
  'Następną fazę można utworzyć po rozegraniu wszystkich meczów bieżącej.':
    'The next phase can be created once all matches of the current one have been played.',
  'Wybierz format turnieju.': "Choose the tournament's format.",
  'Zapisy muszą się skończyć najpóźniej w dniu turnieju.':
    'Enrollment must close no later than the day of the tournament.',
  'Limit jest mniejszy niż obecna lista startowa.': 'The limit is smaller than the current start list.',
  'Opublikuj turniej, aby otworzyć zapisy dla rodzin.': 'Publish the tournament to open enrollment to families.',
  'To zgłoszenie jest już rozpatrzone.': 'This entry has already been decided.',
  'Lista startowa jest pełna.': 'The start list is full.',
  'W tym czasie obiekt jest zajęty przez inny mecz.': 'The facility is taken by another match at this time.',
  'W tym czasie sędzia prowadzi inny mecz.': 'The referee has another match at this time.',
  'W tym czasie zawodnik gra inny mecz.': 'A player has another match at this time.',
  'Ten mecz nie potrzebuje już terminu.': 'This match no longer needs a date.',
  'Mecz nie może się odbyć przed dniem turnieju.': 'A match cannot be played before the day of the tournament.',
  'Potwierdzono już więcej miejsc, niż wynosi nowy limit.':
    'More places have been confirmed than the new limit allows.',
  'Tego zgłoszenia nie można już zmienić.': 'This request can no longer be changed.',
  'Ten plan nie przyjmuje zgłoszeń.': 'This plan is not taking requests.',
  'Miejsce można zgłosić tylko dla zawodnika tego turnieju.':
    'A place can be requested only for a player in this tournament.',
  'Wszystkie miejsca w tym planie są już zajęte.': 'All places in this plan are already taken.',
  'Jest decyzja o miejscu na wyjazd': 'A decision has been made on your place on the trip',
};

/**
 * Round names follow different counting in the two languages: Polish counts the matches, English
 * the players or teams left. '1/8 finału' has 8 matches, so 8 × 2 gives 'Round of 16'; 1/16 gives
 * 32 and 1/32 gives 64. 'Kolejka {0}' and 'Runda {0}' both become 'Round {0}', so the English text
 * cannot be turned back into its key. 'Zgłoszenie' is an 'entry' in a tournament but a 'request'
 * for a place in a plan. The draw messages are opposites: a 2:2 in a bracket needs a chosen
 * winner, while a 2:2 in a league must have none.
 */
export default texts;
