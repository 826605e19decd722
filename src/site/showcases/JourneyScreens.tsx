import { Icon } from '../../ui';

/** What the drawn app shows at each step of the family's journey. */

export function SearchScreen() {
  return (
    <>
      <p class="mk-app-search">
        <Icon name="Search" size={16} />
        Co odkryjemy dzisiaj?
      </p>
      <p class="mk-app-chips">
        <span>8 lat</span>
        <span>Wtorek</span>
        <span>Wolne miejsca</span>
      </p>
      <div class="mk-app-result">
        <span class="ov-tile orange">
          <Icon name="Bot" size={28} />
        </span>
        <p>
          <b>Robotyka i wyobraźnia</b>
          <small>Nowe pomysły. Wielka frajda.</small>
        </p>
        <Icon name="Heart" size={19} />
      </div>
    </>
  );
}

export function PassScreen() {
  return (
    <div class="mk-app-pass">
      <p>
        INDYWIDUALNIE
        <Icon name="CreditCard" size={18} />
      </p>
      <div>
        <p>
          <b>3</b> z 4 wejść
        </p>
        {[true, false, false, false].map((isUsed, place) => (
          <span key={place} class={isUsed ? 'used' : undefined}>
            <Icon name={isUsed ? 'Check' : 'Sparkles'} size={17} />
          </span>
        ))}
      </div>
      <p>
        Własny termin. Twoje tempo.
        <Icon name="ArrowUpRight" size={16} />
      </p>
    </div>
  );
}

const week = [
  ['16:00', 'Pływanie', 'blue'],
  ['17:30', 'Język angielski', 'gold'],
  ['18:30', 'Robotyka', 'purple'],
];

export function WeekScreen() {
  return (
    <ul class="mk-app-week">
      {week.map(([time, name, tone]) => (
        <li key={time} class={tone}>
          <time>{time}</time>
          <span>
            <Icon name="CalendarCheck" size={17} />
            <b>{name}</b>
            <Icon name="ChevronRight" size={15} />
          </span>
        </li>
      ))}
    </ul>
  );
}
