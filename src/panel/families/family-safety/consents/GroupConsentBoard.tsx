/*
 * Shows for one group at a time which pictures and recordings the guardians have agreed to.
 * GroupConsentBoard settles the group and warns about guests who make up a class there; Board
 * loads the group's consents and hands each participant to a ConsentCard. Choosing another group
 * changes the id given to Board, which is also the key of its load. A missing decision is shown as
 * a refusal.
 */
import { useState } from 'preact/hooks';
import { errorText } from '../../../../core/api';
import { useLoad } from '../../../../core/hooks';
import { nameOptions, namesOf } from '../../../../core/labels';
import type { BootstrapData } from '../../../../core/records';
import {
  ErrorState,
  Figures,
  Icon,
  LoadFailure,
  Notice,
  PanelEmptyState,
  Pill,
  RecordCard,
  RecordGrid,
  RecordHead,
  SelectField,
  Skeleton,
  StatTile,
} from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { type GroupConsents, loadGroupConsents } from '../api';
import { Initial } from '../pieces';
import { consentKinds, formatSafetyStamp, withDistinctNames } from '../words';
import { groupGuests } from './guests';

interface Props {
  groups: { id: string; name: string }[];
  data: BootstrapData;
}

/** Whom the team may photograph or film. It only reads. */
export function GroupConsentBoard({ groups, data }: Props) {
  const [chosenId, choose] = useState('');
  // Looked up on every render, so the first group stands in before any choice and also when the
  // chosen one has left the list. Only an empty list leaves no group.
  const group = groups.find(({ id }) => id === chosenId) ?? groups[0];
  if (!group) {
    return (
      <PanelEmptyState
        icon="Camera"
        title={translate('Brak grup')}
        text={translate('Nie masz przypisanych grup, dla których można sprawdzić zgody na wizerunek.')}
      />
    );
  }
  // Guests are worked out from the shared data, not from the consents that Board loads, so they
  // are named in a warning with the rule to treat them as having no consent.
  const guests = groupGuests(data, group.id);
  return (
    <div class="block">
      <Notice calm icon="Camera">
        {translate(
          'Fotografuj i nagrywaj wyłącznie osoby z odpowiednią zgodą. Brak decyzji opiekuna oznacza brak zgody. Widok jest tylko do odczytu — zgody zmieniają opiekunowie.',
        )}
      </Notice>
      <div class="fs-choice">
        <SelectField label={translate('Grupa')} value={group.id} onValue={choose} options={nameOptions(groups)} />
      </div>
      {guests.length > 0 && (
        <Notice tone="amber">
          {translate(
            'Odrabia tu: {0}. Traktuj jak brak zgody.',
            guests.map(({ id }) => namesOf(data.participants ?? []).get(id)).join(', '),
          )}
        </Notice>
      )}
      <Board groupId={group.id} data={data} />
    </div>
  );
}

/**
 * The shared data serves only to tell apart participants of the same name; the consents are loaded
 * here.
 */
function Board({ groupId, data: shared }: { groupId: string; data: BootstrapData }) {
  // The consents are asked for repeatedly while the board is open, so a decision that a guardian
  // changes meanwhile reaches it without a press.
  const board = useLoad(() => loadGroupConsents(groupId), { key: groupId, every: 30_000 });
  const { data, loading, error, reload } = board;
  if (loading) return <Skeleton shape="cards" label={translate('Wczytywanie zgód')} />;
  // A failure replaces the board only when there is nothing to show. With earlier data the cards
  // stay and the failure is drawn above them.
  if (!data) return <ErrorState compact text={errorText(error)} onRetry={reload} />;
  // The figures are the server's own summary and are not counted from the items here.
  const { summary, items } = data;
  return (
    <>
      {/* In a section of its own it answers no press: when the line drops, nobody loses the child whom she looks up. */}
      {error && (
        <section>
          <LoadFailure of={board} />
        </section>
      )}
      <Figures label={translate('Podsumowanie zgód')}>
        <StatTile icon="Users" label={translate('Uczestnicy')} value={summary.total} />
        <StatTile icon="Camera" label={translate('Galeria zamknięta')} value={summary.photos_internal} />
        <StatTile icon="Globe" label={translate('Zdjęcia publiczne')} value={summary.photos_public} />
        <StatTile icon="Video" label={translate('Nagrania wideo')} value={summary.video_recording} />
      </Figures>
      {items.length === 0 ? (
        <PanelEmptyState
          icon="Users"
          title={translate('Brak uczestników')}
          text={translate('W tej grupie nie ma aktywnych zapisów.')}
        />
      ) : (
        <RecordGrid>
          {withDistinctNames(items, shared).map((item) => (
            <ConsentCard key={item.participant_id} item={item} />
          ))}
        </RecordGrid>
      )}
    </>
  );
}

/**
 * Without a recorded decision the card is marked as waiting and shows a pill in place of the date,
 * while the list below still names each kind of consent with a no.
 */
function ConsentCard({ item }: { item: GroupConsents['items'][number] }) {
  const { participant_id, name, recorded } = item;
  return (
    <RecordCard state={recorded ? undefined : 'waiting'}>
      <RecordHead
        lead={<Initial id={participant_id} name={name} />}
        title={name}
        detail={
          recorded ? (
            translate('Decyzja opiekuna z {0}', formatSafetyStamp(item.updated_at))
          ) : (
            <Pill tone="amber">{translate('Brak decyzji — traktuj jak brak zgody')}</Pill>
          )
        }
      />
      <ul class="fs-answers">
        {consentKinds.map(({ key, icon, label }) => {
          // A flag counts only with a recorded decision: recorded false with item[key] true still
          // gives a no. The label, the colour and the visible word all follow from this one value,
          // so they cannot disagree.
          const granted = recorded && item[key];
          return (
            <li key={key} aria-label={`${translate(label)}: ${translate(granted ? 'zgoda udzielona' : 'brak zgody')}`}>
              <Pill tone={granted ? 'green' : 'muted'}>
                <Icon name={icon} size={14} />
                {`${translate(label)}: ${translate(granted ? 'tak' : 'nie')}`}
              </Pill>
            </li>
          );
        })}
      </ul>
    </RecordCard>
  );
}
