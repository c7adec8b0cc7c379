/*
 * Offers the card pictures by key, and the mark, as data URLs that the bundler builds into the
 * code.
 */
import Card0 from './pictures/card-0.png?inline';
import Card1 from './pictures/card-1.png?inline';
import Card2 from './pictures/card-2.png?inline';
import Card3 from './pictures/card-3.png?inline';
import mark from './pictures/click-to-pay.png?inline';

export const iconC2P = mark;

export const cardImages: Readonly<Record<string, string>> = { 0: Card0, 1: Card1, 2: Card2, 3: Card3 };
