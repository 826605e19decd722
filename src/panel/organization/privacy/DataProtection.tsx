/*
 * Gives owners and administrators a desk for data protection and tells everyone else that the
 * section is not theirs. The desk runs two loads side by side: an overview with the pending
 * account deletions and the counts, and a list of participants that follows the filter and the
 * search text. Choosing a row opens the dialog, whose request is saved through the overview; once
 * it succeeds, the dialog closes and the list is loaded again.
 */
import { joinFacts } from '../../../core/facts';
import { useDebounced, useForm, useLoad, useOpened, useScreenRecords } from '../../../core/hooks';
import type { Reload } from '../../../core/screen-props';
import { isOwnerOrAdmin, type SessionUser } from '../../../core/session';
import { formatLongDate } from '../../../core/time';
import {
  Block,
  Card,
  EmptyState,
  FilterBar,
  Icon,
  PageHead,
  Pill,
  QuietLine,
  RecordList,
  Row,
  roleLabel,
  ScreenOutcome,
  SearchField,
  SegmentedTabs,
  Skeleton,
} from '../../../ui';
import { translate } from '../../../ui/translation';
import { IconBulletList } from '../personal-data/IconBulletList';
import { RetryNotice } from '../personal-data/RetryNotice';
import {
  type Anonymization,
  anonymize,
  findParticipants,
  loadPrivacyOverview,
  type PendingDeletion,
  type PrivacyParticipant,
  type PrivacyQuery,
} from './api';
import { ParticipantAnonymizeDialog } from './ParticipantAnonymizeDialog';
import { ParticipantRows } from './ParticipantRows';
import './privacy.css';

export function DataProtection({ user, onDone }: { user: SessionUser; onDone?: Reload }) {
  // The role is checked in this outer component so that the hooks of PrivacyDesk, and with them
  // its requests, start only for those who may see the answers. Moving the check below those hooks
  // would send the requests for every role.
  if (isOwnerOrAdmin(user.role)) return <PrivacyDesk onDone={onDone} />;
  return (
    <EmptyState
      icon="ShieldCheck"
      title={translate('Sekcja dla właściciela i administratora')}
      text={translate('Ochroną danych zarządza właściciel lub administrator organizacji.')}
    />
  );
}

function PrivacyDesk({ onDone }: { onDone?: Reload }) {
  const overview = useScreenRecords(loadPrivacyOverview, { key: 'overview', onDone });
  // Holds what is typed and picked right now. The tabs and the search field read it, so they react
  // at once, while the list waits for the delayed copy below.
  const { form: typed, field, change } = useForm<PrivacyQuery>({ q: '', archived: 'archived' });
  // Waits 250 ms while there is text and not at all when the field is empty. Typing three letters
  // in quick succession thus leads to one search for all three, and clearing the field brings the
  // full list back without the pause. The filter is delayed along with the text, so changing tabs
  // during a search also waits.
  const query = useDebounced(typed, typed.q ? 250 : 0);
  // The key identifies the query, for example "archived Jan". The filter comes first and contains
  // no space, so two different queries cannot produce the same key.
  const list = useLoad(() => findParticipants(query), {
    key: `${query.archived} ${query.q}`,
    onChange: 'await',
  });
  // Holds the participant whose dialog is open. The dialog is keyed by the participant's id, so a
  // different person gets a fresh one, with no reason, password or tick left over from the last.
  const { dialog: chosen, open, close } = useOpened<PrivacyParticipant>();
  // Undefined until the overview arrives, and its numbers may be null. The tab shows 0 in both
  // cases, while the pill with the anonymized count is left out until there is data.
  const counts = overview.data?.participants;
  // One notice stands for both loads, and the list's error wins if both fail. Since the notice
  // does not tell which load it was, its retry reloads both.
  const failure = list.error ?? overview.loadFailure;

  // The promise is returned so that the dialog can stay busy until the save settles.
  const anonymizeOne = (participant: PrivacyParticipant, body: Anonymization) =>
    overview.save(() => anonymize(participant, body), {
      // The list must be reloaded explicitly: an anonymization changes neither the filter nor the
      // text, so the key stays the same and nothing else would refresh the row.
      onSaved: () => {
        close();
        void list.reload();
      },
    });

  // The pending deletions show a skeleton while nothing has arrived and nothing has failed. If a
  // load fails before the overview is there, that part stays empty and the notice further down
  // explains why. Null in a loaded overview becomes an empty list, because undefined would read as
  // still loading. The list is told whether a search is on by query.q and not by the typed text,
  // so its empty message matches the results on screen.
  return (
    <div class="screen">
      <PageHead
        title={translate('Ochrona danych')}
        subtitle={translate('Anonimizacja uczestników, konta w trakcie usuwania i zasady przechowywania danych.')}
      />
      <ScreenOutcome error="" notice={overview.notice} busy={!!overview.busy} />
      <AnonymizationScope />
      <Block title={translate('Konta w trakcie usuwania')}>
        <div aria-live="polite">
          {(overview.data || !failure) && (
            <PendingDeletions entries={overview.data && (overview.data.pending_account_deletions ?? [])} />
          )}
        </div>
      </Block>
      <Block
        title={translate('Anonimizacja uczestników')}
        action={overview.data && <Pill tone="muted">{translate('Zanonimizowani: {0}', counts?.anonymized ?? 0)}</Pill>}
      >
        <RetryNotice failure={failure} onRetry={() => Promise.all([overview.reload(), list.reload()])} />
        <RecordList>
          <FilterBar
            tabs={
              <SegmentedTabs
                label={translate('Filtr uczestników')}
                value={typed.archived}
                onChange={(archived) => change({ archived })}
                items={[
                  { key: 'archived', label: translate('Zarchiwizowani'), count: counts?.archived_not_anonymized ?? 0 },
                  { key: 'active', label: translate('Aktywni') },
                  { key: 'all', label: translate('Wszyscy') },
                ]}
              />
            }
          >
            <SearchField
              label={translate('Szukaj uczestnika')}
              placeholder={translate('Imię lub nazwisko')}
              autocomplete="off"
              maxLength={80}
              {...field('q')}
            />
          </FilterBar>
          {list.data ? (
            <ParticipantRows found={list.data} searched={query.q !== ''} onChoose={open} />
          ) : (
            !failure && <Skeleton shape="rows" label={translate('Wczytujemy uczestników…')} />
          )}
        </RecordList>
      </Block>
      {chosen && (
        <ParticipantAnonymizeDialog
          key={chosen.id}
          participant={chosen}
          onAnonymize={(body) => anonymizeOne(chosen, body)}
          onClose={close}
        />
      )}
    </div>
  );
}

/**
 * Both lists are fixed text, the same for every participant; the numbers for one person come
 * later, from the dialog's preview. Nothing ties these texts to RemovedKind or KeptKind, so a
 * change there has to be carried over here by hand.
 */
function AnonymizationScope() {
  return (
    <Card padded title={translate('Co obejmuje anonimizacja uczestnika')}>
      <div class="prv-pair">
        <div>
          <h3>{translate('Usuwamy')}</h3>
          <IconBulletList
            icon="EyeOff"
            items={[
              translate('Imię i nazwisko, e-mail, telefon i notatki (data urodzenia zostaje zredukowana do roku).'),
              translate(
                'Powiązania z opiekunami, osoby upoważnione do odbioru, aktywne kody odbioru i imiona w dzienniku odbiorów.',
              ),
              translate('Notatki z obecności, powody nieobecności, opisy postępów i wcześniejsze wersje rekordu.'),
            ]}
          />
        </div>
        <div>
          <h3>{translate('Zostaje')}</h3>
          <IconBulletList
            icon="Archive"
            items={[
              translate('Faktury, płatności i dokumenty fiskalne — wymagane przepisami o rachunkowości i podatkach.'),
              translate('Statusy obecności i zapisy jako anonimowe statystyki.'),
              translate('Dziennik zdarzeń z informacją, kto i kiedy wykonał anonimizację.'),
            ]}
          />
        </div>
      </div>
      <p class="footnote">
        {translate(
          'Operacji nie można cofnąć. Najpierw zakończ aktywne zapisy, listę oczekujących i rezerwacje uczestnika.',
        )}
      </p>
    </Card>
  );
}

/**
 * Undefined and empty mean different things: undefined is still loading and draws a skeleton, an
 * empty list says that nobody has planned a deletion. Callers must not swap one for the other.
 */
function PendingDeletions({ entries }: { entries: readonly PendingDeletion[] | undefined }) {
  return (
    <div class="block">
      <div class="card">
        {!entries ? (
          <Skeleton shape="rows" count={1} label={translate('Wczytujemy wnioski…')} />
        ) : entries.length === 0 ? (
          <QuietLine>{translate('Nikt z członków organizacji nie zaplanował usunięcia konta.')}</QuietLine>
        ) : (
          <ul class="rows">
            {entries.map(({ id, name, role, scheduled_for, status }) => (
              <Row
                key={id}
                lead={<Icon name="UserX" />}
                title={name}
                detail={joinFacts(
                  translate(roleLabel(role)),
                  translate('usunięcie {0}', formatLongDate(scheduled_for)),
                )}
                end={
                  <Pill tone={status === 'held' ? 'muted' : 'amber'}>
                    {translate(status === 'held' ? 'Wstrzymane' : 'Zaplanowane')}
                  </Pill>
                }
              />
            ))}
          </ul>
        )}
      </div>
      <p class="footnote">
        {translate(
          'Po usunięciu konta osoba znika z listy członków, a jej faktury i historia obecności pozostają. Otrzymasz powiadomienie, jeśli trzeba przypisać prowadzącego lub opiekuna.',
        )}
      </p>
    </div>
  );
}
