import { hold } from './lottieParts';

interface Asset {
  id: string;
  /** Of a picture. */
  p?: string;
  /** Of a composition. */
  layers?: readonly object[];
}

interface PictureLayer {
  refId: string;
  ks: { o: ReturnType<typeof hold> };
}

const isPictureLayer = (layer: object): layer is PictureLayer => 'ty' in layer && layer.ty === 2;

/** One layer that is opaque whenever one of these is. */
function mergeLayers(first: PictureLayer, layers: readonly PictureLayer[]): PictureLayer {
  const keys = layers.map(({ ks }) => ks.o.k);
  const frames = [...new Set(keys.flat().map(({ t }) => t))].sort((one, other) => one - other);
  const opacityAt = (frame: number) =>
    Math.max(...keys.map((own) => own.findLast(({ t }) => t <= frame)?.s[0] ?? 0));
  return { ...first, ks: { ...first.ks, o: hold(frames.map((frame) => [frame, opacityAt(frame)])) } };
}

/**
 * The same animation with each picture once, for a sequence whose layers differ only in when they show. The player builds
 * and visits every layer, and the net-worth card shows most pictures four times.
 */
export function mergeRepeatedPictures<Animation extends { assets: readonly Asset[] }>(
  record: Animation,
): Animation {
  const pictures = new Map(record.assets.map(({ id, p }) => [id, p]));
  const keptIds = new Set<string>();

  const mergeComposition = (layers: readonly object[]) =>
    layers.flatMap((layer) => {
      if (!isPictureLayer(layer)) return [layer];
      const picture = pictures.get(layer.refId);
      const alike = layers.filter(isPictureLayer).filter(({ refId }) => pictures.get(refId) === picture);
      if (alike[0] !== layer) return [];
      keptIds.add(layer.refId);
      return [mergeLayers(layer, alike)];
    });

  const assets = record.assets.map((asset) =>
    asset.layers ? { ...asset, layers: mergeComposition(asset.layers) } : asset,
  );
  return { ...record, assets: assets.filter(({ id, p }) => p === undefined || keptIds.has(id)) };
}
