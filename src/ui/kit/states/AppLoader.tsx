import { LogoMark } from '../pictures/LogoMark';

/** Fills the page while the program or the next screen is on its way. */
export function AppLoader({ label = 'Ładowanie Orvano' }: { label?: string }) {
  return (
    <div class="app-loader" role="status" aria-live="polite" aria-label={label}>
      <LogoMark size={56} />
      <b>Orvano</b>
      <small>by Tessaro</small>
      <span aria-hidden="true" />
    </div>
  );
}
