/*
 * Shows a participant's attendance code as a QR picture and as digits, with a countdown to the
 * next one. The card picks the participant and passes the id to useCheckinCode, which owns
 * fetching, timing and phase; the parts below only draw the state it returns. While the code is
 * active, LiveCode takes the place of the show button, and Veil fills the code's space when there
 * is nothing to draw. Focus follows the switch between the two views only when the user caused it,
 * which depends on autoStart and on a ref set before hiding.
 */
import { useRef, useState } from 'preact/hooks';
import { nameInFamily, type Participant } from '../../../core/records';
import {
  Avatar,
  Button,
  bringIntoView,
  Icon,
  type IconName,
  LinkButton,
  Notice,
  ProgressBar,
  QrCodeSvg,
  takeFocus,
} from '../../../ui';
import { translate } from '../../../ui/translation';
import { type ShownCode, useCheckinCode } from './checkin-code';
import { groupedCode } from './checkin-rules';
import { useScreenWakeLock } from './wake-lock';
import './checkin.css';

/** The code is much larger than the button that shows it, and would open below the edge of a phone's screen. */
const takePlace = (code: HTMLElement | null) => {
  // The browser's own scroll on focus is suppressed so that bringIntoView alone decides the
  // position. As a ref callback this also runs with null on removal, hence the optional call. It
  // is defined once outside the component: a new function on each render would count as a new ref
  // and take the focus again at every tick of the countdown.
  code?.focus({ preventScroll: true });
  bringIntoView(code);
};

/** The family shows this code at the door, and the instructor scans it. */
export function AttendanceCodeCard({
  participants,
  autoStart = false,
}: {
  /**
   * Entries with an empty id are dropped, and if none is left the card draws nothing.
   */
  participants: readonly Participant[];
  /**
   * Read when the card is mounted; a later change does not start or stop the code. It also turns
   * off the move of focus, since nobody pressed a button to open the code.
   */
  autoStart?: boolean;
}) {
  // An empty id could not be asked for, and '' is also the value of chosen before a choice is
  // made.
  const people = participants.filter(({ id }) => id);
  const [chosen, setChosen] = useState('');
  // The first person stands in until a choice is made, and again if the chosen one disappears from
  // the list.
  const selected = people.find(({ id }) => id === chosen) ?? people[0];
  // Without a selected person the hook starts inactive, so no request goes out for the empty id.
  const code = useCheckinCode(selected?.id ?? '', autoStart && !!selected);
  // Tells a return from the live code apart from the first drawing: only after hiding should the
  // show button take the focus. A ref is enough, because hide() itself causes the render that
  // reads it.
  const wasHidden = useRef(false);
  useScreenWakeLock(code.active && code.phase !== 'stopped');
  // This exit has to stay below the hooks, which must run in the same order on every render.
  if (!selected) return null;

  return (
    <section class="card checkin" aria-labelledby="checkin-title">
      <div class="card-head">
        <Icon name="QrCode" />
        <div>
          <h2 id="checkin-title">{translate('Kod obecności')}</h2>
          <p>{translate('Pokaż kod prowadzącemu przy wejściu na zajęcia.')}</p>
        </div>
      </div>
      {people.length > 1 && (
        <fieldset class="checkin-people" aria-label={translate('Wybierz uczestnika')}>
          {people.map(({ id, name }) => (
            <button key={id} type="button" aria-pressed={id === selected.id} onClick={() => setChosen(id)}>
              <Avatar name={name} id={id} size={34} />
              {nameInFamily(name, people)}
            </button>
          ))}
        </fieldset>
      )}
      {code.active ? (
        <LiveCode person={selected} shown={code} onPlace={autoStart ? undefined : takePlace} />
      ) : (
        <>
          {code.phase === 'stopped' && (
            <Notice live="status">{translate('Kod ukryto po 10 minutach, aby oszczędzać baterię.')}</Notice>
          )}
          <Button type="button" secondary ref={wasHidden.current ? takeFocus : undefined} onClick={code.show}>
            {people.length > 1
              ? translate('Pokaż kod: {0}', nameInFamily(selected.name, people))
              : translate('Pokaż kod')}
          </Button>
        </>
      )}
      <p class="field-hint">{translate('Kod zmienia się co 30 sekund — zrzut ekranu nie zadziała.')}</p>
      {code.active && (
        <Button
          type="button"
          secondary
          onClick={() => {
            // Set before hide(), so that the show button which then appears already gets
            // takeFocus. Without it the focus would be lost together with the removed hide button.
            wasHidden.current = true;
            code.hide();
          }}
        >
          {translate('Ukryj kod')}
        </Button>
      )}
    </section>
  );
}

/**
 * The hook's whole result is passed down, so the code, its phase and its countdown come from the
 * same render.
 */
interface LiveCodeProps {
  person: Participant;
  shown: ShownCode;
  /**
   * Left out when the code opens by itself with the card.
   */
  onPlace?: (code: HTMLElement | null) => void;
}

/**
 * The wrapper has tabIndex -1 so that onPlace can focus it from code while it stays out of the tab
 * order. It remains mounted when a code comes or goes, so a refresh does not move the focus.
 */
function LiveCode({ person, shown, onPlace }: LiveCodeProps) {
  const { code, phase, error, secondsLeft, retry } = shown;
  // Full length of the progress bar in seconds; 30 applies when the answer names no period.
  const period = code?.period ?? 30;
  // One element serves both branches: on its own while there is no code, and as the child of
  // QrCodeSvg for a token that cannot be drawn.
  const veil = <Veil shown={shown} />;
  return (
    <>
      <div ref={onPlace} class="checkin-code" tabIndex={-1} aria-busy={!code}>
        {code ? (
          <QrCodeSvg value={code.token} label={translate('Kod QR obecności: {0}', person.name)}>
            {veil}
          </QrCodeSvg>
        ) : (
          veil
        )}
      </div>
      <p class="checkin-person">
        <Avatar name={person.name} id={person.id} size={28} />
        <b>{person.name}</b>
      </p>
      {code && (
        <>
          <p class="checkin-digits">
            <span class="sr-only">{translate('Kod do wpisania: {0}', [...code.code].join(' '))}</span>
            <small aria-hidden="true">{translate('Kod do wpisania')}</small>
            <b class="num" aria-hidden="true">
              {groupedCode(code.code)}
            </b>
          </p>
          <div class="checkin-countdown">
            <ProgressBar label={translate('Czas do zmiany kodu')} value={secondsLeft} max={period} />
            <small class="num">{translate('Nowy kod za {0} s', secondsLeft)}</small>
          </div>
        </>
      )}
      {phase === 'offline' && (
        <Notice live="alert" icon="WifiOff">
          {translate('Brak internetu. Nowy kod pojawi się po odzyskaniu połączenia.')}
        </Notice>
      )}
      {phase === 'error' && (
        <Notice
          live="alert"
          tone="red"
          action={<LinkButton onClick={retry}>{translate('Spróbuj ponownie')}</LinkButton>}
        >
          {error}
        </Notice>
      )}
    </>
  );
}

/** Covers the place of the code while there is none, or none that a QR code can hold. */
function Veil({ shown: { phase, code, hadCode } }: { shown: ShownCode }) {
  // The order of the tests matters. Being offline wins over the rest; a code that is present yet
  // veiled counts as unavailable, just like an error; what remains is waiting. With phase
  // 'loading' and no code, hadCode picks between the words for a refresh and those for a first
  // fetch.
  const [icon, words]: [IconName, string] =
    phase === 'offline'
      ? ['WifiOff', translate('Brak internetu')]
      : phase === 'error' || code
        ? ['CircleAlert', translate('Kod niedostępny')]
        : ['RefreshCw', translate(hadCode ? 'Odświeżanie kodu…' : 'Przygotowujemy kod…')];
  return (
    <p class="checkin-veil" role="status">
      <Icon name={icon} size={28} className={icon === 'RefreshCw' ? 'checkin-spin' : undefined} />
      {words}
    </p>
  );
}
