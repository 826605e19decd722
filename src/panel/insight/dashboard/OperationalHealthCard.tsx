/*
 * Shows the health score of the organization as a ring, with the signals behind it as a list
 * below. Without a numeric score the card keeps its title and says that the rating is still to
 * come. Otherwise the score sets the class of the card and the length of the arc, and a signal
 * with a usable path gets a button that leads there.
 */
import { useId } from 'preact/hooks';
import { panelHref } from '../../../core/links';
import { Icon, type IconName, LinkButton, QuietLine } from '../../../ui';
import { translate, translateServerMessage } from '../../../ui/translation';
import type { HealthSignal, OperationalHealth } from './dashboard-data';
import { healthLevel } from './health-level';

export function OperationalHealthCard({ health }: { health: OperationalHealth | null | undefined }) {
  // Called before the early return, because hooks must run in the same order on each render.
  const titleId = useId();
  // One test covers missing health, null and a missing score. A score of 0 is a number and gets
  // the full card.
  if (typeof health?.score !== 'number') {
    return (
      <section class="card db-health" aria-labelledby={titleId}>
        <div class="card-head">
          <div>
            <h2 id={titleId}>{translate('Kondycja operacyjna')}</h2>
          </div>
        </div>
        <QuietLine icon="Info">{translate('Ocena kondycji pojawi się po pierwszym odświeżeniu danych.')}</QuietLine>
      </section>
    );
  }
  const { score, label, signals } = health;
  return (
    <section class={`card db-health ${healthLevel(score)}`} aria-labelledby={titleId}>
      <div class="lead-figure db-health-head">
        <Ring score={score} />
        <div>
          <p class="eyebrow">{translate('KONDYCJA OPERACYJNA')}</p>
          <h2 id={titleId}>{translateServerMessage(label)}</h2>
          <p class="sub">{translate('Sygnały dotyczą organizacji pracy — nie oceniamy uczestników.')}</p>
        </div>
      </div>
      {signals?.length ? (
        <ul class="rows">
          {signals.map((signal) => (
            <Signal key={signal.key} signal={signal} />
          ))}
        </ul>
      ) : (
        <p class="quiet">
          <Icon name="BadgeCheck" />
          {translate('Wszystkie listy obecności uzupełnione, brak konfliktów sal i prowadzących.')}
        </p>
      )}
    </section>
  );
}

/**
 * With pathLength 100 the circumference counts as 100 units, so a score of 73 gives the dash
 * pattern "73 100": 73 units drawn, the rest gap. SVG circles start at three o'clock, and the
 * rotation by -90 degrees moves the start to the top. A score of 0 draws no arc, only the track.
 */
function Ring({ score }: { score: number }) {
  const label = translate('Kondycja operacyjna ') + score + translate(' na 100');
  return (
    <svg class="db-ring" width="96" height="96" viewBox="0 0 96 96" role="img" aria-label={label}>
      <circle cx="48" cy="48" r="42" />
      {score > 0 && (
        <circle
          class="score"
          cx="48"
          cy="48"
          r="42"
          pathLength="100"
          stroke-dasharray={`${score} 100`}
          transform="rotate(-90 48 48)"
        />
      )}
      <text x="48" y="50">
        {score}
      </text>
      <text class="of" x="48" y="66">
        /100
      </text>
    </svg>
  );
}

/**
 * A level without an entry falls back to the check mark in Signal.
 */
const icons: Partial<Record<HealthSignal['level'], IconName>> = { high: 'TriangleAlert', medium: 'Info' };

function Signal({ signal: { level, title, text, path } }: { signal: HealthSignal }) {
  // Without a place the signal stays as text and has no button.
  const place = panelHref(path);
  return (
    <li class={`db-signal ${level}`}>
      <Icon name={icons[level] ?? 'CircleCheck'} size={18} />
      <div>
        <b>{translateServerMessage(title)}</b>
        <p>{translateServerMessage(text)}</p>
      </div>
      {place && (
        <LinkButton href={place}>
          {translate('Przejdź')}
          <Icon name="ArrowRight" size={16} className="go" />
        </LinkButton>
      )}
    </li>
  );
}
