import type { ComponentChildren } from 'preact';
import { Icon } from '../../../ui';

interface IntroFact {
  icon: string;
  value: ComponentChildren;
  label: string;
}

interface Props {
  eyebrow: string;
  /** Two lines. */
  title: [string, string];
  text: string;
  action?: ComponentChildren;
  /** At the right: a photograph, a ticket, a figure. */
  aside?: ComponentChildren;
  facts?: readonly IntroFact[];
}

/** What a screen is for, with its main action and its key figures. */
export function ScreenIntro({ eyebrow, title: [first, second], text, action, aside, facts }: Props) {
  return (
    <section class="card scr-intro">
      <div class="scr-intro-main">
        <div class="scr-intro-text">
          <p class="eyebrow">{eyebrow}</p>
          <h2>
            {first} <em>{second}</em>
          </h2>
          <p>{text}</p>
          {action}
        </div>
        {aside}
      </div>
      {facts && (
        <ul class="scr-facts">
          {facts.map(({ icon, value, label }) => (
            <li key={label}>
              <Icon name={icon} />
              <b>{value}</b>
              <small>{label}</small>
            </li>
          ))}
        </ul>
      )}
    </section>
  );
}
