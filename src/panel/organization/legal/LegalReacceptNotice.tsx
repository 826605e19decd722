import { useLoad } from '../../../core/hooks';
import { lazyCard } from '../../../ui';
import { useLanguage } from '../../../ui/translation';
import { loadLegalStatus } from './api';

const ReacceptBanner = lazyCard(() => import('./ReacceptBanner').then((module) => module.ReacceptBanner));

/** Asks for the acceptance of new documents. It comes with the panel's frame, so what it shows is fetched on demand. */
export function LegalReacceptNotice({ onAccepted }: { onAccepted?: () => void }) {
  const locale = useLanguage();
  const { data: status, replace } = useLoad(() => loadLegalStatus(locale), { key: locale, onChange: 'keep' });
  if (!status?.required?.length) return null;
  return (
    <ReacceptBanner
      status={status}
      onAccepted={(next) => {
        replace(next);
        onAccepted?.();
      }}
    />
  );
}
