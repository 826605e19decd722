/*
 * Lists who received an announcement and when each of them read it. The chosen tab picks one of
 * three lists, the search narrows that by name, and only then is the result cut to what is drawn.
 * Both choices are local state, so nothing is loaded here.
 */
import { useState } from 'preact/hooks';
import { includesText } from '../../../../core/search';
import { classNames, Row, SearchField, SegmentedTabs } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { announcementStamp, type Recipient } from '../announcement';
import { recipientRoleLabel } from './sent';

/**
 * The limit on drawn rows. The footnote below the list has 300 written into its text, so both must
 * change together.
 */
const mostShown = 300;

export function Recipients({ recipients }: { recipients: Recipient[] }) {
  const [filter, setFilter] = useState<'all' | 'unread' | 'read'>('all');
  const [query, setQuery] = useState('');
  // A recipient counts as read once `read_at` is set. The lists are made before the search, so the
  // counts on the tabs do not shrink while someone types.
  const lists = {
    all: recipients,
    unread: recipients.filter(({ read_at }) => !read_at),
    read: recipients.filter(({ read_at }) => read_at),
  };
  // The search covers the whole list, including those beyond the limit. Of 450 recipients 300 are
  // drawn, with the footnote; a query that matches 12 of them draws all 12, without it.
  const found = lists[filter].filter(({ name }) => includesText(name, query));

  return (
    <section class="block an-recipients" aria-label={translate('Odbiorcy')}>
      <h3>{translate('Odbiorcy')}</h3>
      <SegmentedTabs
        look="lined"
        label={translate('Filtr odbiorców')}
        value={filter}
        onChange={setFilter}
        items={[
          { key: 'all', label: translate('Wszyscy'), count: recipients.length },
          { key: 'unread', label: translate('Nieprzeczytane'), count: lists.unread.length },
          { key: 'read', label: translate('Przeczytane') },
        ]}
      />
      {recipients.length > 10 && <SearchField label={translate('Szukaj odbiorcy')} value={query} onValue={setQuery} />}
      {found.length === 0 ? (
        <p class="footnote" role="status">
          {translate('Brak odbiorców dla wybranego filtra.')}
        </p>
      ) : (
        // biome-ignore lint/a11y/noNoninteractiveTabindex: the keyboard has to scroll it
        <ul class="rows" tabIndex={0} aria-label={translate('Odbiorcy')}>
          {found.slice(0, mostShown).map(({ user_id, name, role, read_at }) => (
            <Row
              key={user_id}
              lead={<i class={classNames('ov-dot', read_at && 'is-read')} />}
              title={name}
              detail={recipientRoleLabel(role)}
              end={
                <small>
                  {read_at
                    ? translate('Przeczytano {0}', announcementStamp(read_at))
                    : translate('Jeszcze nie przeczytano')}
                </small>
              }
            />
          ))}
        </ul>
      )}
      {found.length > mostShown && (
        <p class="footnote">{translate('Pokazano 300 z {0}. Zawęź wyszukiwanie.', found.length)}</p>
      )}
    </section>
  );
}
