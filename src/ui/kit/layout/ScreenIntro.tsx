import type { ComponentChildren } from 'preact';
import { classNames } from '../class-names';
import { Icon, type IconName } from '../icons/Icon';
import { type PhotoKey, photoSources } from '../pictures/photos';
import type { Tone } from '../records/Pill';

interface IntroFact {
  icon: IconName;
  tone?: Tone;
  value: ComponentChildren;
  label: string;
}

interface ScreenIntroProps {
  eyebrow?: string;
  /** Stands before the eyebrow. */
  icon?: IconName;
  /** Of two halves the second is the strong one. */
  title: string | [string, string];
  text?: string;
  action?: ComponentChildren;
  /** At the right: an `IntroFigure`, or a photograph or an icon with the class `intro-aside`, which phones drop. */
  aside?: ComponentChildren;
  facts?: readonly IntroFact[];
  /** The facts are sentences: a phone sets them one under another. */
  wordy?: boolean;
  dark?: boolean;
}

/** The compact band of a screen that has a slogan. */
export function ScreenIntro({ eyebrow, icon, title, text, action, aside, facts, wordy, dark }: ScreenIntroProps) {
  const [first, second] = typeof title === 'string' ? [title] : title;
  return (
    <section class={classNames('card intro', dark && 'is-dark')}>
      <div class="intro-text">
        <div>
          {eyebrow && (
            <p class="eyebrow">
              {icon && <Icon name={icon} size={14} />}
              {eyebrow}
            </p>
          )}
          <h2>
            {first} {second && <em>{second}</em>}
          </h2>
          {text && <p>{text}</p>}
        </div>
        {action}
      </div>
      {aside}
      {facts && (
        <ul class={classNames('intro-facts', wordy && 'is-wordy')}>
          {facts.map(({ icon, tone = 'purple', value, label }) => (
            <li key={label} class={tone}>
              <Icon name={icon} />
              <div>
                <b>{value}</b>
                <small>{label}</small>
              </div>
            </li>
          ))}
        </ul>
      )}
    </section>
  );
}

interface IntroFigureProps {
  value: ComponentChildren;
  label: string;
  /** A phone sets both on one line. Where "5 dostępne terminy" would be no Polish, the words come first. */
  wordsFirst?: boolean;
  /** For screen readers. */
  name?: string;
  /** It changes with what the person does, and is then read out. */
  live?: boolean;
  head?: ComponentChildren;
  foot?: ComponentChildren;
}

export function IntroFigure({ value, label, wordsFirst, name, live, head, foot }: IntroFigureProps) {
  return (
    <section
      class={classNames('intro-aside intro-figure', wordsFirst && 'has-words-first')}
      aria-label={name}
      aria-live={live ? 'polite' : undefined}
      aria-atomic={live}
    >
      {head && <header>{head}</header>}
      <b>{value}</b>
      <span>{label}</span>
      {foot && <footer>{foot}</footer>}
    </section>
  );
}

interface IntroPhotoProps {
  photo: PhotoKey;
  alt: string;
  icon: IconName;
  caption: string;
}

export function IntroPhoto({ photo, alt, icon, caption }: IntroPhotoProps) {
  return (
    <figure class="intro-aside intro-photo">
      <img {...photoSources(photo, '240px')} alt={alt} />
      <figcaption>
        <Icon name={icon} size={18} />
        {caption}
      </figcaption>
    </figure>
  );
}
