import { type LinksApart, rewriteLinks } from './links';
import './legal.css';

interface Props {
  html: string | null | undefined;
  apart?: LinksApart;
}

/** The one place where the server's markup enters the page. Only for its legal texts: never what a person or a model wrote. */
export function LegalHtml({ html, apart = 'all' }: Props) {
  const markup = rewriteLinks(html ?? '', apart);
  return <span class="legal-html" dangerouslySetInnerHTML={{ __html: markup }} />;
}
