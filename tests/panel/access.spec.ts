/*
 * Checks that a control can be seen in narrow conditions: on a phone, in a very low window and
 * under forced colours. The first two groups move the focus and then ask the browser what lies at
 * three points of the focused control. The last one compares pictures of a switch before and after
 * a press.
 */
import type { Page } from '@playwright/test';
import { expect, screens, test } from '../support/app';

const marking = '/panel/obecnosci';
const rows = (page: Page) => page.getByRole('list', { name: 'Uczestnicy zajęć' }).getByRole('listitem');

/** Whether nothing lies over the middle of the control that has the focus, nor over its edges. */
const isFocusSeen = (page: Page) =>
  page.evaluate(() => {
    // The caller has to put the focus on a control first. With none, activeElement is the body,
    // and the answer says nothing about a control.
    const control = document.activeElement as HTMLElement;
    const { top, bottom, left, width } = control.getBoundingClientRect();
    // Three points on the vertical middle line are tried, the outer two 3 pixels inside the edges.
    // A control from 100 to 140 is tested at 103, 120 and 137, so a bar over its lower edge is
    // noticed.
    return [top + 3, (top + bottom) / 2, bottom - 3].every((y) => {
      const met = document.elementFromPoint(left + width / 2, y);
      // Outside the window elementFromPoint gives null, which counts as unseen. An icon inside the
      // control or an element around it is accepted; a bar lying over it is neither.
      return !!met && (control.contains(met) || met.contains(control));
    });
  });

test.describe('on a phone', () => {
  test.use({ viewport: screens.phone });

  test('the keyboard leads through the list of a class without a stop below the bars', async ({ page, signIn }) => {
    await signIn('instructor');
    await page.goto(marking);
    const more = rows(page).getByRole('button', { name: /^Więcej opcji/ });
    await more.first().focus();
    // The first button already has the focus, so five buttons take four rounds. Each round presses
    // Tab twice and judges the stop it ends on, polling because scrolling may take a moment.
    for (let stop = await more.count(); stop > 1; stop--) {
      await page.keyboard.press('Tab');
      await page.keyboard.press('Tab');
      await expect.poll(() => isFocusSeen(page)).toBe(true);
    }
  });
});

test.describe('held sideways, with its keyboard open', () => {
  // So little height is what remains of a phone on its side once the keyboard on the screen is
  // open.
  test.use({ viewport: { width: 844, height: 230 } });

  test('a phone shows the whole field of a dialog', async ({ page, signIn }) => {
    await signIn('owner');
    await page.goto('/panel/uczestnicy');
    await page.getByRole('button', { name: 'Dodaj uczestnika' }).click();
    const field = page.getByRole('dialog').getByRole('textbox', { name: /^E-mail/ });
    await field.focus();
    await expect.poll(() => isFocusSeen(page)).toBe(true);
  });
});

test.describe('under a contrast theme', () => {
  test.use({ contextOptions: { forcedColors: 'active' } });

  test('a switch can be seen, and whether it is on', async ({ page, signIn }) => {
    await signIn('instructor');
    await page.goto('/panel/powiadomienia');
    await page.getByRole('tab', { name: 'Ustawienia odbioru' }).click();
    const control = page.locator('.switch input').first();
    const look = async () => {
      // The pointer goes to the corner before either picture, so that a hover effect cannot be the
      // difference between them.
      await page.mouse.move(0, 0);
      return (await control.screenshot()).toString('base64');
    };
    const before = await look();
    await control.click();
    // Forced colours replace the page's own backgrounds, so a state told by background alone would
    // look the same on and off.
    expect(await look()).not.toBe(before);
  });
});
