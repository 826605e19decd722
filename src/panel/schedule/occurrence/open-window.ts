/**
 * Opens a web address in a new window that learns nothing about this one; false when the browser blocked it. With
 * `noopener` the browser would not tell, so the window is opened empty, cut off, and only then sent on its way.
 */
export function openWindow(address: string): boolean {
  const opened = window.open('', '_blank');
  if (!opened) return false;
  opened.opener = null;
  const link = opened.document.createElement('a');
  link.href = address;
  link.rel = 'noreferrer';
  opened.document.body.append(link);
  link.click();
  return true;
}
