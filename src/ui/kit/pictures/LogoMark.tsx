/** The ring with the ball on its line, drawn in place where no picture may still have to load. */
export function LogoMark({ size }: { size: number }) {
  return (
    <svg width={size} height={size} viewBox="0 0 34 34" aria-hidden="true">
      <path
        fill="var(--primary)"
        d="M28.46 15.17A13.5 13.5 0 1 1 18.83 5.54A7.3 7.3 0 0 0 18.62 10.95A8.3 8.3 0 1 0 23.05 15.38A7.3 7.3 0 0 0 28.46 15.17Z"
      />
      <circle cx="25.5" cy="8.5" r="4.8" fill="var(--spark)" />
    </svg>
  );
}
