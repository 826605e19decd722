import { expect, test } from 'vitest';
import { leavingPath } from './leave-guard';

/**
 * Its query differs from that of the "same screen" case, which shows that a new query alone is no
 * leaving.
 */
const here = new URL('https://orvano.example/panel/obecnosci?occurrence=1') as unknown as Location;

/** A click on something inside a link with these attributes. */
function click(attributes: Record<string, string> | null, details: Partial<MouseEvent> = {}) {
  // With null, `closest` finds no link around the target.
  const link = attributes && {
    getAttribute: (name: string) => attributes[name] ?? null,
    hasAttribute: (name: string) => name in attributes,
  };
  // `details` comes last so that a case can override `button` or add a modifier key.
  return { button: 0, target: { closest: () => link }, ...details } as unknown as MouseEvent;
}

// Each row holds the name of the case, the click and the expected path.
test.each<[string, MouseEvent, string | undefined]>([
  ['another screen', click({ href: '/panel/konto?a=1#b' }), '/panel/konto?a=1#b'],
  ['another screen in this very window', click({ href: '/panel/konto', target: '_self' }), '/panel/konto'],
  ['the same screen', click({ href: '/panel/obecnosci?occurrence=2' }), undefined],
  ['another window', click({ href: '/panel/konto', target: '_blank' }), undefined],
  ['another site', click({ href: 'https://example.com/panel/konto' }), undefined],
  ['a file', click({ href: '/lista.pdf', download: '' }), undefined],
  ['an unreadable address', click({ href: 'https://[' }), undefined],
  ['no address', click({ href: '' }), undefined],
  ['no link', click(null), undefined],
  ['a new tab, by Ctrl', click({ href: '/panel/konto' }, { ctrlKey: true }), undefined],
  ['a new tab, by the middle button', click({ href: '/panel/konto' }, { button: 1 }), undefined],
  [
    'nowhere, since somebody else took the click',
    click({ href: '/panel/konto' }, { defaultPrevented: true }),
    undefined,
  ],
])('a click that leads to %s', (_, event, expected) => {
  expect(leavingPath(event, here)).toBe(expected);
});
