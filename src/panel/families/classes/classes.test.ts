/*
 * Pins down the look of categories, the states of a class and the Polish wording of counts,
 * through the exports of the folder's index. The cases sit mostly where rules compete or a
 * boundary lies.
 */
import { describe, expect, test } from 'vitest';
import { categoryIcon, categoryTone, classCountText, classStatusChips } from '.';

// Several names test the order of the rules: "Piłka wodna" fits water before balls, and "Sztuki
// walki" fits sport before art. "Chorwacki" must not count as "chór", and "constructor", a
// property every plain object inherits, must be treated as an unknown name.
test.each([
  ['Piłka wodna', 'Waves', 'blue'],
  ['Szkoła tańca', 'GraduationCap', 'purple'],
  ['HIP HOP', 'Footprints', 'pink'],
  ['Hiphop dla dzieci', 'Footprints', 'pink'],
  ['Chór', 'Music', 'gold'],
  ['Chorwacki', 'Layers3', 'gold'],
  ['Sztuki walki', 'Dumbbell', 'blue'],
  ['Sztuka', 'Palette', 'green'],
  ['Robotyka', 'Bot', 'orange'],
  ['Gotowanie', 'Layers3', 'gold'],
  ['Żeglarstwo', 'Layers3', 'blue'],
  ['constructor', 'Layers3', 'purple'],
  ['', 'Layers3', 'purple'],
])('the look of the category %j', (name, icon, tone) => {
  expect([categoryIcon(name), categoryTone(name)]).toEqual([icon, tone]);
});

test("the catalogue's icon serves only names that say nothing", () => {
  expect(categoryIcon('Gotowanie', 'ChefHat')).toBe('ChefHat');
  expect(categoryIcon('Pływanie', 'ChefHat')).toBe('Waves');
});

// The start counts as live and the end as past. A completed class is past even at 16:30, and a
// cancelled one shows nothing but its cancellation.
describe('states of a class from 16:00 to 17:00', () => {
  const start = '2026-10-14T16:00:00.000Z';
  const end = '2026-10-14T17:00:00.000Z';
  test.each([
    ['scheduled', '15:59:59', true, ['Zmiana sali']],
    ['scheduled', '15:59:59', false, []],
    ['scheduled', '16:00:00', true, ['Trwa teraz', 'Zmiana sali']],
    ['scheduled', '17:00:00', false, ['Zakończone']],
    ['completed', '16:30:00', false, ['Zakończone']],
    ['cancelled', '16:30:00', true, ['Odwołane']],
  ] as const)('%s at %s, room changed: %s', (status, time, changed, labels) => {
    const chips = classStatusChips({ start, end, status }, Date.parse(`2026-10-14T${time}Z`), changed);
    expect(chips.map(({ label }) => label)).toEqual(labels);
  });
});

// 12 and 22 both end in 2 yet take different Polish forms.
test('words', () => {
  expect([0, 1, 2, 5, 12, 22].map(classCountText)).toEqual([
    'brak zajęć',
    'jedne zajęcia',
    '2 zajęcia',
    '5 zajęć',
    '12 zajęć',
    '22 zajęcia',
  ]);
});
