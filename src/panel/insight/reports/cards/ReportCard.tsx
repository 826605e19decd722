import { Card, type CardProps } from '../../../../ui';

/** A card of the report. `figure` is what it comes to, drawn large in the place of an action. */
export function ReportCard({ figure, action, ...card }: CardProps & { figure?: string }) {
  return <Card {...card} action={figure ? <span class="total">{figure}</span> : action} />;
}
