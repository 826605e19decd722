/*
 * Presents the figures and suggestions that the server derives from the organization's records.
 * The introduction is drawn at once, while its facts and the list of leads wait for the insights.
 * Each lead either links to the screen where the matter is handled or, for a suggestion, can hand
 * its text to the caller to start a task. Figures may be missing one by one, so each row decides
 * for itself whether it has something to show.
 */
import type { ComponentChildren } from 'preact';
import { formatNumber, formatPercent } from '../../../core/numbers';
import { Icon, IconButton, type IconName, LinkButton, Pill, ScreenIntro } from '../../../ui';
import { plural, translate, translateServerMessage } from '../../../ui/translation';
import type { AiInsights } from './api';

interface Props {
  /**
   * Undefined until the studio has loaded, and also when that load failed.
   */
  insights: AiInsights | undefined;
  /** For those who may propose a task. */
  onTask?: (suggestion: string) => void;
}

/** What the server works out from the organization's records, without a language model. */
export function LocalInsights({ insights, onTask }: Props) {
  // Both insights and metrics may be missing, and metrics may also be null. The empty object
  // covers these cases, since taking fields out of null or undefined would throw.
  const { participants, upcoming, attendance } = insights?.metrics ?? {};
  return (
    <>
      <ScreenIntro
        title={translate('Od pomysłu do dobrych zajęć.')}
        text={translate(
          'Sprawdź swoje dane, przygotuj konspekt i zapisz propozycję. Każde działanie zatwierdzasz samodzielnie.',
        )}
        action={<Pill tone="green">{translate('Analiza lokalna dostępna')}</Pill>}
        facts={
          insights && [
            { icon: 'Users', value: formatNumber(participants), label: translate('Uczestnicy') },
            {
              icon: 'CalendarDays',
              tone: 'blue',
              value: formatNumber(upcoming),
              label: translate('Nadchodzące zajęcia'),
            },
            { icon: 'UserCheck', tone: 'green', value: formatPercent(attendance), label: translate('Frekwencja') },
          ]
        }
      />
      {insights?.method && <p class="footnote">{translateServerMessage(insights.method)}</p>}
      {insights && <Leads insights={insights} onTask={onTask} />}
    </>
  );
}

/**
 * Suggestions are translated before they are listed, so the text that onTask receives is the one
 * on the screen, in the reader's language. All the task buttons have the same label; the id built
 * from the place in the list ties each button to its own sentence for screen readers.
 */
function Leads({
  insights: { metrics, operations, suggestions, readiness },
  onTask,
}: Props & { insights: AiInsights }) {
  // A missing count is treated as 0, and 0 gives no row.
  const staffing = metrics?.staffing_pending ?? 0;
  // The overdue row needs a number but accepts 0, whereas the staffing row appears only above 0.
  // Readiness gives two rows: with 3 missing company fields the first says how much is left to
  // fill in, with 0 it says that the profile is complete, and the link to the settlements is there
  // in both cases.
  return (
    <ul class="card rows ai-leads">
      {typeof operations?.overdue === 'number' && (
        <Lead icon="AlarmClock" path="/panel/operacje">
          {translate('Centrum dnia · ')}
          {plural(operations.overdue, 'sprawa po terminie', 'sprawy po terminie', 'spraw po terminie')}
        </Lead>
      )}
      {suggestions?.map(translateServerMessage).map((suggestion, place) => (
        <li key={suggestion} class="row">
          <Icon name="Lightbulb" size={18} />
          <p id={`ai-suggestion-${place}`} class="grow">
            {suggestion}
          </p>
          {onTask && (
            <IconButton
              icon="ListTodo"
              label={translate('Przygotuj zadanie z sugestii')}
              aria-describedby={`ai-suggestion-${place}`}
              onClick={() => onTask(suggestion)}
            />
          )}
        </li>
      ))}
      {staffing > 0 && (
        <Lead icon="CalendarClock" path="/panel/obsada">
          {translate('Plan kadry: ')}
          {plural(
            staffing,
            'aktywna prośba. Sprawdź propozycje i zgody prowadzących.',
            'aktywne prośby. Sprawdź propozycje i zgody prowadzących.',
            'aktywnych próśb. Sprawdź propozycje i zgody prowadzących.',
          )}
        </Lead>
      )}
      {readiness && (
        <>
          <Lead icon="Building2" path="/panel/firma">
            {readiness.missing_company_fields > 0
              ? translate('Profil firmy · ') +
                plural(readiness.missing_company_fields, 'pole', 'pola', 'pól') +
                translate(' do uzupełnienia')
              : translate('Profil firmy jest kompletny')}
          </Lead>
          <Lead icon="Receipt" path="/panel/rozliczenia">
            {translate('Sprawdź rozliczenia')}
          </Lead>
        </>
      )}
    </ul>
  );
}

/**
 * A row whose whole text is the link. The children may come in several translated pieces, such as
 * a prefix and a counted phrase.
 */
function Lead({ icon, path, children }: { icon: IconName; path: string; children: ComponentChildren }) {
  return (
    <li class="row">
      <Icon name={icon} size={18} />
      <LinkButton href={path}>{children}</LinkButton>
    </li>
  );
}
