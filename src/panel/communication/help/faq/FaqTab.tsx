/*
 * Shows the FAQ in one of four states of a single load: a manager's editor, a family's list, a
 * skeleton or an error with a retry. Data is tested first, so once there is an answer neither a
 * running load nor a failure takes its place.
 */
import { errorText } from '../../../../core/api';
import { useScreenRecords } from '../../../../core/hooks';
import type { SessionUser } from '../../../../core/session';
import { ErrorState } from '../../../../ui';
import { translate, useLanguage } from '../../../../ui/translation';
import { loadFaq } from '../api';
import { HelpArticlesSkeleton } from '../HelpArticlesSkeleton';
import { FamilyFaqList } from './FamilyFaqList';
import { FaqManager } from './FaqManager';

export function FaqTab({ user, onReport }: { user: SessionUser; onReport: () => void }) {
  // The language is the key, so switching it asks for the questions again.
  const records = useScreenRecords(loadFaq, { key: useLanguage(), onChange: 'keep' });
  const { data, loading, loadFailure, reload } = records;
  if (data?.can_manage) return <FaqManager data={data} records={records} />;
  if (data) return <FamilyFaqList data={data} user={user} onReport={onReport} />;
  if (loading) return <HelpArticlesSkeleton />;
  return <ErrorState text={errorText(loadFailure, translate('Nie udało się wczytać pytań.'))} onRetry={reload} />;
}
