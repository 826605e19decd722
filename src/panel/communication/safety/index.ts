export { BlockContactButton } from './BlockContactButton';
export { SafetyCasesDialog } from './cases/SafetyCasesDialog';
export { ReportContentButton } from './ReportContentButton';
export { MessageRiskNotice } from './scam/MessageRiskNotice';
export { MessageSafetyCheck } from './scam/MessageSafetyCheck';
