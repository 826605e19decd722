/*
 * Shows the page of bank statements to managers, and an explanation to everybody else. Uploading a
 * file or picking an earlier import leads to the same `open`, which fills the main section with an
 * `ImportView`. That view is keyed by `opened.turn`, so a new turn starts it afresh and drops the
 * choices it held. The list, the opened details and the writes live one level higher and outlast
 * it.
 */
import { useEffect, useRef } from 'preact/hooks';
import { errorStatus, errorText } from '../../../core/api';
import { useLoad } from '../../../core/hooks';
import type { BootstrapData } from '../../../core/records';
import type { Reload } from '../../../core/screen-props';
import { isManager, type SessionUser } from '../../../core/session';
import { leave } from '../../../core/unsaved';
import { ErrorState, IconButton, PanelEmptyState, ScreenHeader } from '../../../ui';
import { translate } from '../../../ui/translation';
import { type ImportDetails, loadImports, type UploadAnswer } from './api';
import { ImportView } from './ImportView';
import { ImportsCard } from './imports/ImportsCard';
import { UploadCard } from './imports/UploadCard';
import { useOpenImport } from './open-import';
import { useBankWrites } from './settlement/writes';
import './bank.css';

interface Props {
  user: SessionUser;
  data: BootstrapData;
  onDone: Reload;
}

/** Statements from the bank, and their transfers on the way into the books. A person confirms every one. */
export function BankStatementImport({ user, ...shared }: Props) {
  // The role is checked before `Statements` is drawn, so its hooks, and the requests they make,
  // never start for other roles.
  return (
    <div class="screen bi">
      {isManager(user.role) ? (
        <Statements {...shared} />
      ) : (
        <>
          <ScreenHeader title={translate('Wyciągi bankowe')} />
          <PanelEmptyState
            icon="Lock"
            title={translate('Wyciągi bankowe obsługuje właściciel, administrator lub kierownik')}
            text={translate('Poproś administratora organizacji o rozliczenie przelewów z wyciągu.')}
          />
        </>
      )}
    </div>
  );
}

function Statements({ data, onDone }: Omit<Props, 'user'>) {
  const imports = useLoad(loadImports, { key: 'imports' });
  const opened = useOpenImport();
  // Every booking can change both the counts in the list and the transfers of the open import, so
  // both are loaded again together. The refresh button uses the same function.
  const reload = () => Promise.all([imports.reload({ silent: true }), opened.details.reload({ silent: true })]);
  // `mark` ties the writes to the opened import, and `onDone` is handed on so that the rest of the
  // panel can follow a booking.
  const writes = useBankWrites({ reload, mark: opened.mark, onBooked: onDone });

  const main = useRef<HTMLElement>(null);
  useEffect(() => {
    // Before anything has been opened there is no turn, so the first drawing of the page does not
    // take the focus.
    if (!opened.turn || !main.current) return;
    // The focus alone would scroll to the middle of a long list.
    main.current.focus({ preventScroll: true });
    // Scrolls only when the start of the section is above the window or in its lower half. In a
    // window 800 high, a top of 300 stays where it is, while -20 or 500 scrolls.
    const { top } = main.current.getBoundingClientRect();
    if (top < 0 || top > innerHeight / 2) main.current.scrollIntoView();
  }, [opened.turn]);

  // Another import takes the place of the open one, with what was assigned there by hand.
  const open = (id: string, known?: ImportDetails) =>
    leave(() => {
      // Clearing stands inside `leave`, next to the opening, so the notices of the old import go
      // only when the new one takes its place.
      writes.clearNotices();
      opened.open(id, known);
    });
  const showUpload = async (answer: UploadAnswer) => {
    // The list comes first, so that the new import can already be marked there as the current one.
    // The answer itself then serves as the known details.
    await imports.reload({ silent: true });
    // The person may be somewhere else by now, and is not asked about what they type there.
    if (answer.import?.id && main.current) open(answer.import.id, answer);
  };

  return (
    <>
      <ScreenHeader
        title={translate('Wyciągi bankowe')}
        subtitle={translate(
          'Wgraj wyciąg z banku, a podpowiemy, które należności opłacono przelewem. Każdą wpłatę zatwierdzasz sam.',
        )}
        action={<IconButton lined className="round" icon="RefreshCw" label={translate('Odśwież')} onClick={reload} />}
      />
      {errorStatus(imports.error) === 403 ? (
        <ErrorState title={translate('Brak dostępu do wyciągów')} text={errorText(imports.error)} />
      ) : (
        <div class="bi-layout">
          <div class="bi-side">
            <UploadCard limit={imports.data?.limits?.file_bytes} onUploaded={showUpload} />
            <ImportsCard imports={imports} current={opened.id} onOpen={open} />
          </div>
          <section ref={main} class="bi-main" aria-label={translate('Przelewy z importu')} tabIndex={-1}>
            {opened.id ? (
              <ImportView key={opened.turn} id={opened.id} shared={data} details={opened.details} writes={writes} />
            ) : (
              <PanelEmptyState
                icon="Banknote"
                title={translate('Rozliczaj przelewy z wyciągu w kilka minut')}
                text={translate(
                  'Wgraj wyciąg albo wybierz wcześniejszy import. Pokażemy, który przelew pasuje do której należności i dlaczego — Ty decydujesz, co zaksięgować.',
                )}
              />
            )}
          </section>
        </div>
      )}
    </>
  );
}
