/*
 * Checks that icon names match exactly, capitals included, and that "constructor", which a plain
 * object would inherit, finds nothing.
 */
import { render } from '@testing-library/react';
import { expect, it } from 'vitest';
import { DynamicIcon } from './DynamicIcon';

it.each([
  ['Payment_Navigation_QRScan', 'SvgPaymentNavigationQrScan'],
  ['Payment_SubMenu_PayUAETaxes', 'SvgPaymentSubMenuPayUaeTaxes'],
  ['payment_navigation_qrscan', undefined],
  ['constructor', undefined],
  [undefined, undefined],
])('draws %s as %s', (name, drawn) => {
  const { container } = render(<DynamicIcon name={name} className="own" />);
  // With no svg drawn the optional chain gives undefined, which is what the last three rows
  // expect.
  expect(container.querySelector('svg.own')?.getAttribute('aria-label')).toBe(drawn);
});
