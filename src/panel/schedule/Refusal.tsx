import { errorCode, isAnswerLost } from '../../core/api';

interface Props {
  title: string;
  error: unknown;
  children: string;
}

/** A dialog's `error` that has a headline above the server's reason, unless what was wished may have been done all the same. */
export function Refusal({ title, error, children }: Props) {
  if (isAnswerLost(error) || errorCode(error) === 'DONE') return children;
  return (
    <>
      <b>{title}</b>
      <br />
      {children}
    </>
  );
}
