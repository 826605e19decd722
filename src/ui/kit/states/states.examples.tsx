/*
 * Puts the loading, error and empty states side by side in one sample, first at their usual size
 * and then compact, with four notices below them. Everything is fixed markup without state or
 * data, so the buttons in it lead nowhere.
 */
import { Button, EmptyState, ErrorState, LoadingState, Notice, PanelEmptyState } from '../..';
import { Piece } from '../../kit-page/Piece';

/**
 * The retry handler is an empty function, so pressing retry here changes nothing. The second
 * `ErrorState` leaves the handler out and passes its own text instead. `EmptyState` stands without
 * props in a card of its own.
 */
export function States() {
  return (
    <Piece title="Stany danych" text="Szkielet zamiast kręcącego się kółka. Błąd mówi, co dalej. Pustka zaprasza.">
      <div class="kit-three">
        <LoadingState />
        <ErrorState onRetry={() => undefined} />
        <PanelEmptyState
          icon="CalendarDays"
          title="Brak nadchodzących zajęć"
          text="Nowe terminy pojawią się tutaj, gdy organizator je opublikuje."
          action={<Button type="button">Odkrywaj</Button>}
        />
        <LoadingState compact rows={2} />
        <ErrorState compact text="Brak połączenia z serwerem. Sprawdź internet i spróbuj ponownie." />
        <PanelEmptyState compact icon="Bell" title="Brak powiadomień" />
      </div>
      <div class="card">
        <EmptyState />
      </div>
      <Notice>Zgłoszone nieobecności: 2.</Notice>
      <Notice tone="amber">Te zajęcia zostały odwołane. Obecność zwykle nie jest potrzebna.</Notice>
      <Notice
        tone="red"
        action={
          <button type="button" class="small-link">
            Odśwież dane
          </button>
        }
      >
        Plan zmienił się w międzyczasie.
      </Notice>
      <Notice tone="success">Gotowe. Powiadomienia na tym telefonie są włączone.</Notice>
    </Piece>
  );
}
