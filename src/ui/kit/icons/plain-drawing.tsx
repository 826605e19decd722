import type { LucideProps } from 'lucide-preact';

/** What the build makes of each icon of the set (scripts/vite/plain-icons.mjs): one element around ready markup. */
export function plainDrawing(markup: string) {
  return ({ size, strokeWidth = 2, ...rest }: LucideProps) => (
    <svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill="none"
      stroke="currentColor"
      stroke-width={strokeWidth}
      stroke-linecap="round"
      stroke-linejoin="round"
      aria-hidden={rest['aria-label'] ? undefined : 'true'}
      {...rest}
      dangerouslySetInnerHTML={{ __html: markup }}
    />
  );
}
