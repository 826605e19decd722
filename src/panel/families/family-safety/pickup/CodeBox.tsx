/*
 * Shows a freshly issued pickup code, with buttons to copy and to hide it. The code lives in the
 * `issued` prop alone, so once the parent drops it in `onHide` this box cannot bring it back. On
 * mounting, the box takes focus and is brought into view.
 */
import { useEffect, useRef, useState } from 'preact/hooks';
import { formatTime } from '../../../../core/time';
import { Button, bringIntoView, ErrorNote } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { IssuedCode } from '../api';

export function CodeBox({ issued, onHide }: { issued: IssuedCode; onHide: () => void }) {
  const { code, person_name, ttl_hours, expires } = issued;
  // Undefined until the first attempt; a later attempt overwrites the result of the earlier one.
  const [copying, setCopying] = useState<'done' | 'refused'>();
  const box = useRef<HTMLElement>(null);
  // The button that was pressed may stand far below.
  useEffect(() => {
    // Focus must not scroll by itself, as `bringIntoView` does that next. The section can take
    // focus from a script because of its `tabIndex` of -1.
    box.current?.focus({ preventScroll: true });
    bringIntoView(box.current);
  }, []);

  const copy = async () => {
    try {
      // Copies the plain code, without the space put in for reading: 123456 is shown as "123 456".
      // The `catch` covers a refused permission as well as a browser that offers no
      // `navigator.clipboard` on the page.
      await navigator.clipboard.writeText(code);
      setCopying('done');
    } catch {
      setCopying('refused');
    }
  };

  return (
    <section ref={box} class="card fs-code-box" aria-label={translate('Kod odbioru')} tabIndex={-1}>
      <h2>{translate('Kod odbioru dla: {0}', person_name)}</h2>
      <p class="code fs-digits">{`${code.slice(0, 3)} ${code.slice(3)}`}</p>
      <p class="footnote">
        {translate(
          'Jednorazowy, ważny {0} godziny (do {1}). Kod widzisz tylko teraz — później możesz wygenerować nowy.',
          ttl_hours,
          formatTime(expires),
        )}
      </p>
      <div class="row-actions">
        <Button type="button" secondary icon={copying === 'done' ? 'Check' : 'Copy'} onClick={copy}>
          <span aria-live="polite">{translate(copying === 'done' ? 'Skopiowano' : 'Kopiuj kod')}</span>
        </Button>
        <Button type="button" secondary icon="EyeOff" onClick={onHide}>
          {translate('Ukryj kod')}
        </Button>
      </div>
      {copying === 'refused' && (
        <ErrorNote>{translate('Nie udało się skopiować kodu. Przepisz go ręcznie.')}</ErrorNote>
      )}
    </section>
  );
}
