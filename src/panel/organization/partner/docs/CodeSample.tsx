import { CopyButton } from '../../../../ui';

export function CodeSample({ text, label }: { text: string; label: string }) {
  return (
    <div class="pa-sample">
      <div>
        {label}
        <CopyButton text={text} />
      </div>
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: long lines are scrolled with the arrow keys */}
      <figure class="inset-focus" aria-label={label} tabIndex={0}>
        <pre class="code">{text}</pre>
      </figure>
    </div>
  );
}
