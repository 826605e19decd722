/** A dialog's `error` that has a headline above the server's reason. */
export function Refusal({ title, children }: { title: string; children: string }) {
  return (
    <>
      <b>{title}</b>
      <br />
      {children}
    </>
  );
}
