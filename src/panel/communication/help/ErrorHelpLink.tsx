import { Link } from 'wouter-preact';
import type { UserRole } from '../../../core/session';
import { Icon } from '../../../ui';
import { translate } from '../../../ui/translation';
import { articleAddress } from './address';
import { errorHelpSlug } from './help-articles';

interface HelpLinkProps {
  /** The article. */
  slug: string;
  label?: string;
  className?: string;
}

/** Leads to an article of the help centre. */
function HelpLink({ slug, label = translate('Jak to działa?'), className = 'small-link hc-help-link' }: HelpLinkProps) {
  return (
    <Link class={className} href={articleAddress(slug)}>
      <Icon name="CircleHelp" size={16} aria-hidden="true" />
      {label}
    </Link>
  );
}

/** Leads to the article that explains an error to this person; draws nothing where there is none. */
export function ErrorHelpLink({ error, role }: { error: { code?: string }; role: UserRole }) {
  const slug = errorHelpSlug(error.code, role);
  return slug ? <HelpLink slug={slug} label={translate('Jak to rozwiązać?')} /> : null;
}
