import { fireEvent, render, renderHook, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { Market } from '@/services/environment/environment';
import { useConfigStore } from '@/services/environment/useConfigStore';
import { useExternalLinkHandler } from './useExternalLinkHandler';
import { withPrefixProvider } from './withPrefixProvider';

function Card({ prefixClassName }: { prefixClassName: string }) {
  return <p>{prefixClassName}</p>;
}

it('a shared component stands inside its style scope and learns the scope classes', () => {
  useConfigStore.getState().setMarket(Market.SG);
  const ScopedCard = withPrefixProvider(Card);
  render(<ScopedCard prefixClassName="own" />);

  const scope = 'mf__css-shared-module mf__css-shared-module-sg';
  expect(screen.getByText(scope).parentElement?.className).toBe(scope);
  expect(ScopedCard.displayName).toBe('withPrefixProvider(Card)');
});

it.each([
  ['a link', '<a href="https://www.bank.example/help"><b>press</b></a>', 'https://www.bank.example/help'],
  ['plain text', 'press', undefined],
  ['a link to nowhere', '<a href="">press</a>', undefined],
  ['a link that would run a script', '<a href="javascript:alert(1)">press</a>', undefined],
])('a click on %s inside an HTML text never leaves the page', (_, html, opened) => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  vi.spyOn(console, 'warn').mockReturnValue();
  const onOuterClick = vi.fn();
  const { handleLinkClick } = renderHook(useExternalLinkHandler).result.current;
  render(
    // biome-ignore lint/a11y: stands for a dialog's text
    <div onClick={onOuterClick}>
      {/* biome-ignore lint: the test's own markup */}
      <div onClick={handleLinkClick} dangerouslySetInnerHTML={{ __html: html }} />
    </div>,
  );

  expect(fireEvent.click(screen.getByText('press'))).toBe(false);
  expect(onOuterClick).not.toHaveBeenCalled();
  expect(open.mock.calls).toEqual(opened ? [[opened, '_blank']] : []);
});
