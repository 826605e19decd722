import type { ServerRecord } from './record';

type DocumentAudience = 'all' | 'staff' | 'family';

export interface OrganizationDocument extends ServerRecord {
  name: string;
  body: string;
  required: boolean;
  audience: DocumentAudience;
}

/** The signed-in person accepted this version of the document. */
export interface DocumentAcceptance {
  document_id: string;
  document_version: number;
}
