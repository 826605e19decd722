/*
 * Pins down the address rules, the line-break helper and the company line as pure functions,
 * without drawing a page. Each expectation states an exact result, so a changed rule shows up here
 * as a changed string or list.
 */
import { describe, expect, test } from 'vitest';
import { companyLineHtml } from './footer/company-line';
import { tie } from './parts/text';
import { hasAccessFooter, marketingPathOf } from './paths';

// Trailing slashes are dropped, however many, but letter case counts and an unknown page gives
// undefined.
test.each([
  ['/funkcje//', '/funkcje'],
  ['//', '/'],
  ['/rozwiazania/camp/', '/rozwiazania/camp'],
  ['/Funkcje', undefined],
  ['/cennik', undefined],
  ['/rozwiazania/swimming', undefined],
  ['/blog/inny-wpis', undefined],
])('the address %s shows the page %s', (address, page) => {
  expect(marketingPathOf(address)).toBe(page);
});

test('the access footer stands under the ways in and the public pages of organizers, and nowhere else', () => {
  const under = ['/logowanie', '/zajecia/', '/s/latawiec', '/organizator/latawiec/'];
  const others = ['/', '/panel', '/podglad/latawiec', '/s/', '/s/a/b', '/zajecia//'];
  // The filter keeps order, so one comparison proves that all of the first list pass and none of
  // the second.
  expect([...under, ...others].filter(hasAccessFooter)).toEqual(under);
});

test('one-letter words and dashes never end or begin a line', () => {
  // The tilde makes no-break spaces visible. The space after the dash stays ordinary, so a line
  // may break there.
  expect(tie('Z klubu i w domu — razem').replaceAll('\u00a0', '~')).toBe('Z~klubu i~w~domu~— razem');
});

describe('the company line', () => {
  const company = { legal_name: 'A & "B"', address: '<b>1</b>', tax_no: '123', email: 'a"@b.pl?cc=c' };

  // The address is percent-encoded inside the link, so its question mark cannot start a mailto
  // query, and HTML-escaped where it is shown.
  test('turns nothing of the record into markup or a recipient, and does without phone and hours', () => {
    expect(companyLineHtml(company, 'pl').split('<br>')[0]).toBe(
      'A &amp; &quot;B&quot; · &lt;b&gt;1&lt;/b&gt; · NIP 123 · <a href="mailto:a%22@b.pl%3Fcc%3Dc">a&quot;@b.pl?cc=c</a> · ',
    );
  });

  test('has the hours and the legal pages of its language', () => {
    const line = companyLineHtml({ ...company, phone: '<42>', hours: { pl: 'pon.', en: 'Mon' } }, 'en');
    expect(line).toContain('</a> · &lt;42&gt; · Mon<br><a href="/en/business-terms">Business terms</a> · ');
  });
});
