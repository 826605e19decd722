import { expect, expectAccessible, screens, test } from '../support/app';

test.use({ viewport: screens.phone });

test('the code that a family shows at the door marks the child present, scanned or typed', async ({ page, signIn }) => {
  await signIn('parent');
  await page.goto('/panel');
  await page.getByRole('group', { name: 'Wybierz uczestnika' }).getByRole('button', { name: 'Ignacy' }).click();
  await page.getByRole('button', { name: 'Pokaż kod: Ignacy' }).click();
  const code = page.getByRole('img', { name: /^Kod QR obecności: Ignacy/ });
  await expect(code).toBeVisible();
  await expectAccessible(page);
  const drawing = await code.evaluate((svg) => svg.outerHTML);
  const digits = String(await page.getByText(/^\d{4} \d{4}$/).textContent());

  await page.addInitScript((svg) => {
    const canvas = document.createElement('canvas');
    [canvas.width, canvas.height] = [1280, 720];
    const picture = new Image(400, 400);
    picture.src = `data:image/svg+xml,${encodeURIComponent(svg.replace('<svg', '<svg xmlns="http://www.w3.org/2000/svg"'))}`;
    const draw = () => canvas.getContext('2d')?.drawImage(picture, 440, 160, 400, 400);
    // A camera that looks at the family's phone.
    navigator.mediaDevices.getUserMedia = async () => {
      setInterval(draw, 100);
      return canvas.captureStream(10);
    };
  }, drawing);
  await signIn('instructor');
  await page.goto('/panel/obecnosci');
  await page.getByRole('button', { name: /^Skanuj kody QR/ }).click();
  const scanner = page.getByRole('dialog', { name: 'Skanowanie obecności' });
  await expect(scanner.getByText(/^Ignacy .+ — obecność potwierdzona$/)).toBeVisible();

  await scanner.getByRole('button', { name: 'Wpisz kod ręcznie' }).click();
  await scanner.getByLabel('Kod z aplikacji uczestnika').fill(digits);
  await page.keyboard.press('Enter');
  await expect(scanner.getByText(/^Ignacy .+ — obecność była już potwierdzona$/)).toBeVisible();
  await expect(scanner.getByRole('region', { name: 'Potwierdzeni w tej sesji' }).getByRole('listitem')).toHaveCount(1);
  await expectAccessible(page);
  await scanner.getByRole('button', { name: 'Zamknij' }).last().click();
  const row = page.getByRole('list', { name: 'Uczestnicy zajęć' }).getByRole('listitem').filter({ hasText: 'Ignacy' });
  await expect(row.getByRole('button', { name: /^Status:/ })).toHaveText('Obecny');
});
