/*
 * Heads the office's list with an introduction, the add button, three figures and up to two
 * notices. The figures come from the counts sent with the data and not from the filtered list, so
 * searching does not change them. The first notice explains what this person may not do; the
 * second tells of newer ready-made texts.
 */
import { Button, Figures, Notice, StatTile } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { OrganizationFaq } from '../api';

/** What the questions are, how many are in use, and what this person may do with them. */
export function FaqSummary({ data, onAdd }: { data: OrganizationFaq; onAdd: () => void }) {
  // Missing counts read as zero, so the tiles can be drawn and added up without further checks.
  const count = (name: keyof NonNullable<OrganizationFaq['counts']>) => data.counts?.[name] ?? 0;
  const limit = limitOf(data);
  // The third tile adds two counts: 3 custom and 2 customized questions show as 5. The update
  // notice is left out at 0, uses the singular at 1 and the plural from 2 on.
  return (
    <section class="block">
      <div class="block-head">
        <div>
          <h2>{translate('Pytania rodziców')}</h2>
          <p class="footnote">
            {translate(
              'Gotowe odpowiedzi są wyłączone, dopóki ich nie włączysz. Edycja tworzy kopię dla Twojej organizacji — gotowy tekst pozostaje bez zmian i możesz do niego wrócić.',
            )}
          </p>
        </div>
        {data.can_edit && (
          <Button type="button" icon="Plus" onClick={onAdd}>
            {translate('Dodaj pytanie')}
          </Button>
        )}
      </div>
      <Figures look="small">
        <StatTile
          label={translate('Widoczne dla rodziców')}
          value={
            <>
              {count('enabled')} <small>{translate('z {0}', count('total'))}</small>
            </>
          }
        />
        <StatTile label={translate('Na stronie organizacji')} value={count('published')} />
        <StatTile label={translate('Własne i edytowane')} value={count('custom') + count('customized')} />
      </Figures>
      {limit && (
        <Notice calm icon={data.can_edit ? 'Info' : 'Lock'}>
          {limit}
        </Notice>
      )}
      {count('updates') > 0 && (
        <Notice calm tone="amber" icon="RefreshCw">
          {translate(
            count('updates') === 1
              ? 'Dla {0} edytowanego pytania dostępna jest nowsza wersja gotowego tekstu.'
              : 'Dla {0} edytowanych pytań dostępna jest nowsza wersja gotowego tekstu.',
            count('updates'),
          )}
        </Notice>
      )}
    </section>
  );
}

/**
 * The right to edit is checked first, so a person without it reads about that and not about
 * publishing. Whether access covers the whole organization only selects the reason given.
 */
function limitOf({ can_edit, can_publish, org_wide }: OrganizationFaq): string {
  if (!can_edit) {
    return org_wide
      ? translate('Masz dostęp tylko do podglądu. Pytania zmienia osoba z uprawnieniem do strony organizacji.')
      : translate('Edycja pytań wymaga dostępu do całej organizacji. Możesz je przeglądać.');
  }
  // An empty text means there is no limit to explain, and the caller then draws no notice.
  if (can_publish) return '';
  return translate(
    'Możesz włączać pytania w aplikacji. Na stronie organizacji pytania publikuje i zmienia właściciel lub administrator.',
  );
}
