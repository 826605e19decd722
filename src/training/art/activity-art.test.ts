/*
 * Checks which scene a name or hint leads to, and that the component puts that scene and its tone
 * on the drawn element. Many names fit several rules, so they guard the order of the rules.
 */
import { expect, test } from 'vitest';
import { ActivityArt, type ActivityArtProps } from './ActivityArt';
import { artFamilyResolver } from './art-families';

// "Musical" must meet the theatre rule before the music one, and "Kurs rysunku" the art rule
// before the education one.
test.each([
  ['Język polski', 'education'],
  ['Polski jako obcy', 'languages'],
  ['Sztuki walki', 'martial'],
  ['Musical', 'theatre'],
  ['E-sport', 'robotics'],
  ['Zielona szkoła', 'camp'],
  ['Szkoła tańca', 'dance'],
  ['Kurs rysunku', 'art'],
  ['Judo dla seniorów', 'seniors'],
  ['Aktywni 60+', 'seniors'],
  ['Chór', 'music'],
  ['Chórek', 'general'],
  ['Zdrowy ruch', 'sport'],
  ['Łyżwiarstwo', 'sport'],
  ['PŁYWANIE', 'water'],
  [' Sport ', 'sport'],
  ['', 'general'],
])('%s is drawn as %s', (name, family) => {
  expect(artFamilyResolver(name)).toBe(family);
});

test('the hint decides only where the name says nothing', () => {
  expect(artFamilyResolver(undefined, 'swimming')).toBe('water');
  expect(artFamilyResolver('Judo', 'swimming')).toBe('martial');
  // An inherited property name of plain objects must not pass for a theme.
  expect(artFamilyResolver('', 'constructor')).toBe('general');
});

test.each<[ActivityArtProps, string, string]>([
  [{ family: 'chess', name: 'Judo' }, 'chess', 'ov-art tone-gold'],
  [{ family: 'football', name: 'Judo', tone: 'red' }, 'martial', 'ov-art tone-orange'],
  [{ name: 'Judo', tone: 'blue', className: 'wide' }, 'martial', 'ov-art tone-blue wide'],
])('%o', (props, family, classes) => {
  // The component uses no hooks, so it can be called as a plain function and its props read
  // without rendering.
  const drawn = ActivityArt(props).props as Record<string, unknown>;
  expect([drawn['data-family'], drawn.class]).toEqual([family, classes]);
});
