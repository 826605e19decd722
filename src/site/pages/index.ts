export { AiPage } from './AiPage';
export { Audiences } from './Audiences';
export { FaqFull } from './FaqFull';
export { HelpCenter } from './HelpCenter';
export { IndustryDetail } from './IndustryDetail';
export { IntegrationsPage } from './IntegrationsPage';
export { MobilePage } from './MobilePage';
export { ModulesCatalog } from './ModulesCatalog';
