import { useLayoutEffect, useState } from 'preact/hooks';
import { useExpiry } from '../core/hooks';
import type { Promotion } from './api';
import { defaultSeconds } from './promotion';

/** Which of at least one promotions is shown. It moves on by itself unless it is `held`, paused or showing a film. */
export function useRotation(items: readonly Promotion[], held: boolean) {
  const [index, setIndex] = useState(0);
  const [paused, setPaused] = useState(false);
  const [filmOf, setFilmOf] = useState('');
  const count = items.length;
  const place = index % count;
  const current = items[place] as Promotion;
  // Every poll brings new objects, so a promotion is known by its values.
  const subject = `${current.id} ${current.media_url}`;
  const filmOpen = filmOf === subject;
  useLayoutEffect(() => setFilmOf(''), [subject]);

  const move = (step: 1 | -1) => setIndex((place + step + count) % count);
  const turns = count > 1 && !held && !paused && !filmOpen;
  useExpiry(turns && `${current.id} ${count}`, (current.seconds || defaultSeconds) * 1000, () => move(1));

  const openFilm = () => {
    setFilmOf(subject);
    setPaused(true);
  };
  return { current, place, move, paused, setPaused, filmOpen, openFilm };
}
