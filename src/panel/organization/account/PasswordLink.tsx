import { apiBaseUrl } from '../../../core/platform';
import { LinkButton } from '../../../ui';

/** In a new tab: what was typed here stays, and an iPhone's app would have no way back. */
export function PasswordLink({ children }: { children: string }) {
  return (
    <LinkButton external href={`${apiBaseUrl}/odzyskaj-haslo`}>
      {children}
    </LinkButton>
  );
}
