/*
 * Offers a pictogram's two fills in a plain form and in one whose inline style takes precedence
 * over the attribute, with the accent in display-p3 where the browser knows it.
 */
import type { SVGAttributes } from 'react';
import { wideGamutFill } from './wideGamut';

type Fill = Pick<SVGAttributes<SVGElement>, 'fill' | 'style'>;

/** What the pictogram on a disc is filled with. */
export interface PictogramPaints {
  white: Fill;
  accent: Fill;
}

export const plainPaints: PictogramPaints = {
  white: { fill: 'white' },
  accent: { fill: '#92E773' },
};

export const wideGamutPaints: PictogramPaints = {
  white: { fill: 'white', style: { fill: 'white', fillOpacity: 1 } },
  accent: { fill: '#92E773', style: wideGamutFill('#92E773') },
};
