/*
 * Draws QR codes of the site's address and of its mobile app page while Vite runs, so no image has
 * to be stored. The resolved configuration gives the host, and the images are made once from it
 * and kept by path. The development server then answers from that map, and a build writes the same
 * entries out as assets.
 */
import { encodePng } from '../../sample-server/png.ts';
import { encodeQrMatrix, qrSvgPath } from '../../src/core/qr.ts';
import { downloadQrImageFile, publicHost, siteQrImageFiles } from '../../src/core/settings.ts';

const quietZone = 4;
const pixelsPerModule = 16;

/** The QR codes that the footers link to. They hold the public host, so each build makes its own. */
export function qrFiles() {
  // Filled in configResolved, which Vite calls before the two hooks that read it.
  let files;
  return {
    name: 'qr-files',
    configResolved({ env }) {
      const site = `https://${env.VITE_PUBLIC_HOST || publicHost}/`;
      files = new Map([
        [siteQrImageFiles.svg, svgOf(site)],
        [siteQrImageFiles.png, pngOf(site)],
        [downloadQrImageFile, svgOf(`${site}aplikacja-mobilna`)],
      ]);
    },
    configureServer({ middlewares }) {
      middlewares.use(({ url }, response, next) => {
        if (!files.has(url)) return next();
        response.setHeader('Content-Type', url.endsWith('.svg') ? 'image/svg+xml' : 'image/png').end(files.get(url));
      });
    },
    generateBundle() {
      // The paths begin with "/", but an asset's file name must be relative to the output folder.
      for (const [path, source] of files) this.emitFile({ type: 'asset', fileName: path.slice(1), source });
    },
  };
}

function svgOf(address) {
  const matrix = encodeQrMatrix(address);
  const side = matrix.size + 2 * quietZone;
  const drawing = `<path d="M0 0h${side}v${side}H0z" fill="#fff"/><path d="${qrSvgPath(matrix, quietZone)}" fill="#151b39"/>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${side} ${side}" shape-rendering="crispEdges">${drawing}</svg>`;
}

function pngOf(address) {
  const { size, dark } = encodeQrMatrix(address);
  // Pixels 0 to 63 give -4 to -1, which lie outside the matrix and so become paper; pixel 64
  // begins module 0.
  const moduleAt = (pixel) => Math.floor(pixel / pixelsPerModule) - quietZone;
  const [ink, paper] = [Buffer.from('151b39', 'hex'), Buffer.from('ffffff', 'hex')];
  return encodePng((size + 2 * quietZone) * pixelsPerModule, (x, y) =>
    dark[moduleAt(y)]?.[moduleAt(x)] ? ink : paper,
  );
}
