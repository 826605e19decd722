/*
 * Shows a cloud reply as a draft to be checked, with buttons for reporting it and for making a
 * lesson plan of it.
 */
import { Button, Card } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { ReportContentButton } from '../../../communication';
import type { CloudReply } from '../api';

export function ReplyCard({ reply: { text, request_id }, onLesson }: { reply: CloudReply; onLesson: () => void }) {
  // A report refers to the request's id, so a reply without one cannot be reported. The id as key
  // gives a new reply a fresh button.
  return (
    <Card padded icon="Sparkles" title={translate('Projekt odpowiedzi · sprawdź treść przed użyciem')}>
      <p class="ai-text">{text}</p>
      <div class="ai-actions">
        {request_id && <ReportContentButton key={request_id} kind="ai" reference={request_id} />}
        <Button type="button" secondary icon="NotebookPen" onClick={onLesson}>
          {translate('Przygotuj konspekt z odpowiedzi')}
        </Button>
      </div>
    </Card>
  );
}
