/*
 * Holds every export of the capitalised modules in this folder to one shared contract, then pins
 * chosen icons by hand where kinds of icon differ. The glob supplies pairs of name and component,
 * and drawn renders one of them and hands its svg to the assertions. An icon file added later is
 * picked up with no change here, so whatever such a file exports has to be an icon component.
 */
import { render } from '@testing-library/react';
import type { CSSProperties, FunctionComponent } from 'react';
import { describe, expect, it, vi } from 'vitest';
import { CaretDown } from './CaretDown';
import type { IconProps } from './IconProps';
import { PauseFilled } from './PauseFilled';
import { Question } from './Question';
import { Server } from './Server';
import { StepSuccess } from './StepSuccess';

/**
 * Eager loading yields the modules themselves instead of loader functions, because describe.each
 * needs the list while tests are being collected. The capital in the pattern keeps out the
 * lowercase helpers.
 */
const files = import.meta.glob<Record<string, FunctionComponent<IconProps>>>('./[A-Z]*.tsx', { eager: true });
const icons = Object.values(files).flatMap((file) => Object.entries(file));

function drawn(Icon: FunctionComponent<IconProps>, props: IconProps = {}): SVGSVGElement {
  const svg = render(<Icon {...props} />).container.firstElementChild;
  // Also rejects the null of an icon that renders nothing, and narrows the type for the callers.
  if (!(svg instanceof SVGSVGElement)) throw new Error('An icon draws one svg element');
  return svg;
}

describe.each(icons)('%s', (name, Icon) => {
  it('is named, sized and marked as the contract says', () => {
    const svg = drawn(Icon, { width: 30, className: 'mine', children: <title>last</title> });
    expect(Icon.displayName).toBe(name);
    expect(svg).toHaveProperty('lastElementChild.textContent', 'last');
    expect(svg.getAttribute('aria-label')).toBe(name);
    expect(svg.getAttribute('class')).toBe('nalvo-icon-responsive-size mine');
    expect(svg.getAttribute('viewBox')).toMatch(/^0 0 [\d.]+ [\d.]+$/);
    expect(svg.getAttribute('width')).toBe('30');
    expect(svg.style.getPropertyValue('--icon-width')).toBe('30');
    // No height is passed in, so the test only demands that the variable and the attribute agree
    // on it.
    expect(svg.style.getPropertyValue('--icon-height')).toBe(svg.getAttribute('height'));
  });

  it('gives each copy its own ids and refers to nothing outside the copy', () => {
    const { container } = render([<Icon key="one" />, <Icon key="other" />]);
    const ids = [...container.querySelectorAll('[id]')].map((element) => element.id);
    // A Set drops duplicates, so one id shared by both copies makes it smaller than the list.
    expect(new Set(ids).size).toBe(ids.length);
    for (const svg of container.children) {
      // Captures "a" from both url(#a) and href="#a".
      for (const [, target] of svg.outerHTML.matchAll(/(?:url\(|href=")#([^)"]+)/g)) {
        expect([...svg.querySelectorAll('[id]')].map((element) => element.id)).toContain(target);
      }
    }
  });
});

// The colour prop and style.color differ on purpose: the first two icons let the prop win, the
// third keeps the style. A null in the last column means that the attribute is absent.
it.each([
  ['a line icon follows colour and stroke width', CaretDown, 'rgb(1, 2, 3)', '3', null],
  ['a solid icon follows only the colour', PauseFilled, 'rgb(1, 2, 3)', '3', null],
  ['a fixed-colour icon hands both on as attributes', StepSuccess, 'rgb(9, 9, 9)', '3', 'rgb(1, 2, 3)'],
])('%s', (_, Icon, styleColor, strokeWidth, colorAttribute) => {
  const svg = drawn(Icon, { color: 'rgb(1, 2, 3)', strokeWidth: 3, style: { color: 'rgb(9, 9, 9)' } });
  expect(svg.style.color).toBe(styleColor);
  expect(svg.getAttribute('stroke-width')).toBe(strokeWidth);
  expect(svg.getAttribute('color')).toBe(colorAttribute);
});

it.each([
  [CaretDown, '1', '0 0 16 16'],
  [Question, '1.03125', '0 0 16 16'],
  [Server, '2', '0 0 24 24'],
  [PauseFilled, null, '0 0 16 16'],
])('keeps its own default line and frame', (Icon, strokeWidth, viewBox) => {
  const svg = drawn(Icon);
  expect(svg.getAttribute('stroke-width')).toBe(strokeWidth);
  expect(svg.getAttribute('viewBox')).toBe(viewBox);
  expect(svg.getAttribute('width')).toBe('16');
  // The trailing space is part of the exact match when the caller gives no class.
  expect(svg.getAttribute('class')).toBe('nalvo-icon-responsive-size ');
});

it("lets the caller's attributes, variables and reference win", () => {
  const ref = vi.fn();
  const style = { '--icon-width': 20 } as CSSProperties;
  const svg = drawn(CaretDown, {
    ref,
    style,
    enableVwConversion: false,
    'aria-label': 'Open',
    role: 'button',
  });
  expect(ref).toHaveBeenCalledWith(svg);
  expect(svg.style.getPropertyValue('--icon-width')).toBe('20');
  expect(svg.getAttribute('width')).toBe('16');
  expect(svg.getAttribute('class')).toBe('');
  expect(svg.getAttribute('aria-label')).toBe('Open');
  expect(svg.getAttribute('role')).toBe('button');
});

it('puts the size rule into the page once', async () => {
  // With the module cache cleared, the import evaluates createIcon afresh while the document stays
  // the same, so a second style element would show up in the count.
  vi.resetModules();
  await import('./createIcon');
  expect(document.head.querySelectorAll('#nalvo-icons-responsive')).toHaveLength(1);
});
