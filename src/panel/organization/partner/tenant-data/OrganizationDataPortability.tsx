/*
 * Lets an organization export its data and file or withdraw a request for its own deletion. The
 * two lists load separately, so one can fail while the other stays usable. Every write goes
 * through one shared action, which blocks the buttons of both cards while it runs and reports in
 * the first card; after a write the list it touched is loaded again.
 */
import type { ComponentChildren } from 'preact';
import { useEffect, useRef } from 'preact/hooks';
import { errorText, failureText } from '../../../../core/api';
import { type Loaded, useAction, useLoad, useRequestKey } from '../../../../core/hooks';
import type { SessionUser } from '../../../../core/session';
import { Button, bringIntoView, Card, LoadFailure, Notice, ScreenOutcome, Skeleton } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import {
  downloadExport,
  loadDeletionRequests,
  loadExports,
  prepareExport,
  requestDeletion,
  withdrawDeletion,
} from './api';
import { ExportList } from './ExportList';
import { OwnDeletionRequests } from './OwnDeletionRequests';

export function OrganizationDataPortability({ user }: { user: SessionUser }) {
  const exports = useLoad(loadExports, { key: 'exports' });
  const requests = useLoad(loadDeletionRequests, { key: 'requests' });
  // One action for both cards: busy holds while any write runs, so a download and a withdrawal
  // cannot be started side by side from here.
  const action = useAction();
  // Identifies one intended export across repeated attempts; prepare decides when it is replaced.
  const requestKey = useRequestKey();
  const busy = !!action.busy;

  // Both cards tell their outcome in the first, which on a phone is far above the second.
  const outcome = useRef<HTMLDivElement>(null);
  // Runs after the render that put the message on the page, so there is something to scroll to.
  // While both are empty, as on opening the screen, nothing moves.
  useEffect(() => {
    if (action.error || action.notice) bringIntoView(outcome.current);
  }, [action.error, action.notice]);

  // Sends first and reloads the affected list only if that succeeded; a rejected send skips the
  // reload and reaches the action as its failure. The reload is part of the same run, so the
  // buttons stay blocked until the list has been asked for again. The result is returned because
  // the request form waits for it to learn whether its order was filed.
  const write = (send: () => Promise<unknown>, list: Pick<Loaded<unknown>, 'reload'>, notice: string, name?: string) =>
    action.run(() => send().then(() => list.reload({ silent: true })), { notice, name });
  // The key is renewed only after the server has accepted the export. A failed attempt keeps it,
  // so pressing the button again repeats the same request instead of asking for another export.
  // The name 'prepare' lets the button tell its own run from other writes: it is disabled during
  // any of them, but shows progress only for this one.
  const prepare = () =>
    write(
      () => prepareExport(requestKey.current()).then(requestKey.renew),
      exports,
      translate('Eksport jest gotowy do pobrania.'),
      'prepare',
    );

  // A download also goes through write, although it changes nothing here, so that the row's
  // download count is read anew afterwards.
  return (
    <div class="side-by-side">
      <Card padded title={translate('Eksport danych organizacji')} icon="Download">
        <p>
          {translate(
            'Przygotuj plik JSON z danymi swojej organizacji: uczestnikami, grupami, terminami, zapisami, obecnościami, rozliczeniami, należnościami i metadanymi wiadomości (bez ich treści). Plik nie zawiera haseł, kluczy, ustawień integracji, sesji ani danych innych organizacji. Jest dostępny przez 7 dni, możesz przygotować do 3 eksportów na dobę.',
          )}
        </p>
        <div ref={outcome} class="pa-outcome">
          <ScreenOutcome error={failureText(action.error)} notice={action.notice} busy={busy} />
        </div>
        <div>
          <Button type="button" busy={action.busy === 'prepare'} disabled={busy} onClick={prepare}>
            {translate(action.busy === 'prepare' ? 'Przygotowywanie…' : 'Przygotuj eksport')}
          </Button>
        </div>
        <WhenLoaded list={exports} label={translate('Wczytywanie eksportów')}>
          {({ items }) => (
            <ExportList
              items={items}
              busy={busy}
              onDownload={(item) => write(() => downloadExport(item), exports, translate('Plik został pobrany.'))}
            />
          )}
        </WhenLoaded>
      </Card>
      <Card padded title={translate('Usunięcie organizacji')} icon="Trash2" tone="red">
        <Notice calm>
          {translate(
            'Usunięcie nie jest wykonywane automatycznie. Wniosek rozpatruje operator platformy i planuje usunięcie danych osobowych. Dokumenty księgowe, należności i zapisy rozliczeń są przechowywane przez okres wymagany przepisami, także po zamknięciu organizacji. Przed złożeniem wniosku pobierz eksport danych.',
          )}
        </Notice>
        <WhenLoaded list={requests} label={translate('Wczytywanie wniosków')}>
          {(loaded) => (
            <OwnDeletionRequests
              requests={loaded}
              role={user.role}
              busy={busy}
              onWithdraw={(request) =>
                write(() => withdrawDeletion(request), requests, translate('Wniosek został wycofany.'))
              }
              onRequest={(order) =>
                write(
                  () => requestDeletion(order),
                  requests,
                  translate('Wniosek został zgłoszony. Operator platformy skontaktuje się z właścicielem organizacji.'),
                )
              }
            />
          )}
        </WhenLoaded>
      </Card>
    </div>
  );
}

interface WhenLoadedProps<Data> {
  list: Loaded<Data>;
  label: string;
  /**
   * Called only with data that has arrived, so the content needs no branch for a missing list.
   */
  children: (data: Data) => ComponentChildren;
}

/**
 * Data takes precedence over loading: a list already on screen stays there while it is loaded
 * again, and the skeleton is for the time before the first answer. LoadFailure stands outside that
 * choice, so it can appear above older data as well as alone.
 */
function WhenLoaded<Data>({ list, label, children }: WhenLoadedProps<Data>) {
  const { data, loading, error } = list;
  return (
    <>
      <LoadFailure small of={list} text={errorText(error, translate('Nie udało się wczytać danych'))} />
      {data ? children(data) : loading && <Skeleton shape="rows" count={2} label={label} />}
    </>
  );
}
