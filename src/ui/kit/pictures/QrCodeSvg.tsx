import type { ComponentChildren } from 'preact';
import { useMemo } from 'preact/hooks';
import { encodeQrMatrix, qrSvgPath } from '../../../core/qr';

const quietZone = 4;

/** The text as a QR code, or nothing when it is too long for one. */
function qrDrawing(value: string): { side: number; path: string } | undefined {
  try {
    const matrix = encodeQrMatrix(value);
    return { side: matrix.size + 2 * quietZone, path: qrSvgPath(matrix, quietZone) };
  } catch {
    return undefined;
  }
}

interface Props {
  value: string;
  label: string;
  /** Stands there for a text that no code can hold. */
  children?: ComponentChildren;
}

export function QrCodeSvg({ value, label, children }: Props) {
  const drawing = useMemo(() => qrDrawing(value), [value]);
  if (!drawing) return <>{children}</>;
  const { side, path } = drawing;
  return (
    <svg viewBox={`0 0 ${side} ${side}`} role="img" aria-label={label} shape-rendering="crispEdges">
      <path d={`M0 0h${side}v${side}H0z`} fill="#fff" />
      <path d={path} fill="#000" />
    </svg>
  );
}
