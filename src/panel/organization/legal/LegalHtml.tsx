import { classNames } from '../../../ui';
import { type LinksApart, rewriteLinks } from './links';
import './legal.css';

interface Props {
  html: string | null | undefined;
  className?: string;
  apart?: LinksApart;
}

/** The one place where the server's markup enters the page. Only for its legal texts: never what a person or a model wrote. */
export function LegalHtml({ html, className, apart = 'all' }: Props) {
  const markup = rewriteLinks(html ?? '', apart);
  return <span class={classNames('legal-html', className)} dangerouslySetInnerHTML={{ __html: markup }} />;
}
