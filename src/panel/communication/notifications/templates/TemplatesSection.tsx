/*
 * Shows the templates of one group at a time as cards and opens an editor for the chosen one. The
 * selected group and the edited template are local state, but the templates belong to the parent,
 * so a saved text appears on its card only after the parent passes new ones. The number on a tab
 * counts the customized templates of that group, not all of them.
 */
import { useState } from 'preact/hooks';
import {
  Block,
  Icon,
  LinkButton,
  Pill,
  RecordCard,
  RecordFoot,
  RecordGrid,
  RecordHead,
  SegmentedTabs,
} from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { NotificationTemplate } from './api';
import { NotificationTemplateEditor } from './NotificationTemplateEditor';
import { type NotificationTemplateGroup, templateGroupOf, templateGroups, templateLabel } from './templates';

interface Props {
  templates: readonly NotificationTemplate[];
  /** The templates are about to be loaded again, and an editor would begin with an outdated one. */
  busy: boolean;
  /**
   * Receives the editor's notice after a save or a reset, still as an untranslated source text.
   */
  onSaved: (notice: string) => void;
}

export function TemplatesSection({ templates, busy, onSaved }: Props) {
  const [group, setGroup] = useState<NotificationTemplateGroup>('payment');
  // Undefined means that no editor is open. The object is kept as it was when clicked, so an open
  // editor goes on sending the version that its text came from, even if `templates` changes
  // meanwhile.
  const [edited, setEdited] = useState<NotificationTemplate>();
  // Compares the derived group, not the template's own `group`, which is a category: a template of
  // the category 'digest' is found under 'payment'.
  const inGroup = (key: NotificationTemplateGroup) => templates.filter((template) => templateGroupOf(template) === key);

  return (
    <Block
      title={translate('Szablony komunikatów')}
      note={translate(
        'Własna treść zastępuje polską wersję. Odbiorcy korzystający z języka angielskiego otrzymują wbudowaną wersję angielską.',
      )}
    >
      <div>
        <SegmentedTabs
          label={translate('Grupy szablonów')}
          value={group}
          onChange={setGroup}
          items={templateGroups.map(({ key, label }) => ({
            key,
            label: translate(label),
            count: inGroup(key).filter(({ customized }) => customized).length,
          }))}
        />
      </div>
      <RecordGrid>
        {inGroup(group).map((template) => (
          <RecordCard key={template.key}>
            <RecordHead
              lead={<Icon name="Mail" />}
              title={templateLabel(template)}
              pill={template.customized && <Pill>{translate('Własna treść')}</Pill>}
            />
            <p class="nd-template" lang="pl">
              <b>{template.title}</b>
              <span class="nc-text">{template.body}</span>
            </p>
            <RecordFoot>
              {/* Not `disabled`: the closing editor gives the focus back to it while the load still runs. */}
              <LinkButton icon="Pencil" aria-disabled={busy} onClick={() => !busy && setEdited(template)}>
                {translate('Dostosuj treść')}
              </LinkButton>
            </RecordFoot>
          </RecordCard>
        ))}
      </RecordGrid>
      {edited && (
        <NotificationTemplateEditor
          template={edited}
          onClose={() => setEdited(undefined)}
          onSaved={(notice) => {
            // Removes the editor, so the next one opened begins with the texts of its own
            // template.
            setEdited(undefined);
            onSaved(notice);
          }}
        />
      )}
    </Block>
  );
}
