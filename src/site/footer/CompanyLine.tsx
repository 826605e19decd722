import { useLoad } from '../../core/hooks';
import { pageLanguage } from '../../core/html';
import { loadCompany } from '../api';
import { companyLineHtml } from './company-line';

/** Who runs the platform. Nothing while that is not known. */
export function CompanyLine() {
  const { data: company } = useLoad(loadCompany, { key: 'company' });
  if (!company) return null;
  const language = pageLanguage();
  return (
    <p class="mk-company" lang={language} dangerouslySetInnerHTML={{ __html: companyLineHtml(company, language) }} />
  );
}
