/*
 * Links to the start page with the logo and two translated lines; the picture's empty alt leaves
 * the naming to those words.
 */
import { Link } from 'wouter-preact';
import { translate } from '../../translation';

export function Logo({ light = false }: { light?: boolean }) {
  return (
    <Link href="/" class={light ? 'logo light' : 'logo'}>
      <img src="/assets/logo.svg" alt="" width={36} height={36} />
      <span>
        <b>{translate('Orvano')}</b>
        <small>{translate('by Tessaro')}</small>
      </span>
    </Link>
  );
}
