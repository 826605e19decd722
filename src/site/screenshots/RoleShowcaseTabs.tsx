import { useState } from 'preact/hooks';
import { TabList, TabPanel } from '../../ui';
import { type ShowcaseRole, showcaseSets } from './catalogue';
import { DeviceShowcase } from './DeviceShowcase';

const roles: readonly ShowcaseRole[] = ['organizer', 'reception', 'parent', 'instructor'];

export function RoleShowcaseTabs() {
  const [role, setRole] = useState(roles[0]!);
  const tabs = roles.map((key) => ({ key, label: showcaseSets[key].label, icon: showcaseSets[key].icon }));
  return (
    <>
      <TabList
        id="dv-roles"
        panelId="dv-role"
        className="dv-roles"
        label="Role"
        items={tabs}
        value={role}
        onChange={setRole}
      />
      <TabPanel id="dv-roles" panelId="dv-role" value={role}>
        <DeviceShowcase set={role} />
      </TabPanel>
    </>
  );
}
