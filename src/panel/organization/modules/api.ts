import { apiChange, apiRequest } from '../../../core/api';

export interface OrgModule {
  /** The server may list more than the keys that the panel gates on. */
  key: string;
  label: string;
  description: string;
  icon: string;
  /** Who sees the module. */
  roles?: string[] | null;
  enabled: boolean;
}

export interface ModuleSettings {
  items: OrgModule[];
  enabled: string[];
  version: number;
  can_edit: boolean;
}

export interface ModuleChoice {
  expected_version: number;
  enabled: string[];
}

export function loadModules(): Promise<ModuleSettings> {
  return apiRequest('/org-modules');
}

export function saveModules({
  version,
  enabled,
}: Pick<ModuleSettings, 'version' | 'enabled'>): Promise<ModuleSettings> {
  const choice: ModuleChoice = { expected_version: version, enabled };
  return apiChange('/org-modules', choice, loadModules, { method: 'PUT' });
}
