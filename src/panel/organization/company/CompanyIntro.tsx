/*
 * Draws the head of the company screen: fixed wording, a link to the settings, a photo and three
 * facts about the company. The facts are derived from the props on each render and are left out
 * while the company is undefined, so the head can stand before the first load is done.
 */
import { Icon, LinkButton, photoSources, ScreenIntro } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { CompanyAnswer } from './api';

interface Props {
  company?: CompanyAnswer;
  /** As it is being typed. */
  legalName?: string | null;
}

export function CompanyIntro({ company, legalName }: Props) {
  return (
    <ScreenIntro
      icon="Building2"
      eyebrow={translate('Twoja firma. Własne zasady.')}
      title={translate('Fundament dobrej organizacji.')}
      text={translate(
        'Dane sprzedawcy, dokumenty prawne i kierowanie zapytań. Jedno miejsce, w którym przygotujesz swoją działalność.',
      )}
      action={
        <LinkButton href="/panel/ustawienia">
          {translate('Połącz płatności i Fakturownię')}
          <Icon name="ArrowRight" size={16} className="go" />
        </LinkButton>
      }
      aside={
        <img
          class="intro-aside"
          {...photoSources('education', '176px')}
          alt={translate('Nauka i rozwój w przyjaznej przestrzeni')}
        />
      }
      wordy
      facts={company && summary(company, legalName)}
    />
  );
}

/**
 * The name comes from the draft and follows the typing, while the version, the missing data and
 * the publication come from the loaded answer. `||` makes an emptied name ask for the company data
 * just as a null one does. With two entries in `missing` the second fact is amber and shows 2;
 * with none it is green. A null or undefined `published` reads as documents that are prepared but
 * not published.
 */
function summary({ profile, missing, published }: CompanyAnswer, legalName: Props['legalName']) {
  return [
    {
      icon: 'Building2',
      value: legalName || translate('Uzupełnij dane firmy'),
      label: translate('Profil · wersja {0}', profile.version),
    },
    {
      icon: 'ShieldCheck',
      tone: missing.length ? 'amber' : 'green',
      value: missing.length
        ? translate('Dane do uzupełnienia: {0}', missing.length)
        : translate('Dane publikacji uzupełnione'),
      label: translate('Publikacja wymaga Twojej weryfikacji'),
    },
    {
      icon: 'Files',
      tone: 'blue',
      value: translate(published ? 'Dokumenty opublikowane' : 'Dokumenty przygotowane'),
      label: published
        ? translate('Profil publikacji: v{0}', published.source_version)
        : translate('Możesz przeczytać treść przed publikacją'),
    },
  ] as const;
}
