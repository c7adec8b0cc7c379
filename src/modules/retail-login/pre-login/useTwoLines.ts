import { useLayoutEffect, useRef, useState } from 'react';
import { cutToFit } from './cutToFit';

interface Lines {
  text: string;
  /** What follows the whole text, and what follows one that is cut. */
  ending: string;
  cutEnding: string;
}

/** Tries the texts in an unseen copy of the paragraph, which keeps its first element. */
function measure(paragraph: HTMLElement, { text, ending, cutEnding }: Lines): string | undefined {
  const copy = paragraph.cloneNode() as HTMLElement;
  const lead = paragraph.firstElementChild?.cloneNode(true) ?? '';
  Object.assign(copy.style, {
    position: 'absolute',
    visibility: 'hidden',
    width: `${paragraph.clientWidth}px`,
  });
  paragraph.after(copy);
  const lineHeight = Number.parseFloat(getComputedStyle(copy).lineHeight) || 0;
  const fits = (content: string) => {
    copy.replaceChildren(lead, content);
    return copy.offsetHeight <= 2.5 * lineHeight;
  };
  const cut = fits(text + ending) ? undefined : cutToFit(text, (beginning) => fits(beginning + cutEnding));
  copy.remove();
  return cut;
}

/** `cut` is what fits of the text on two lines of the paragraph; undefined when all of it does. */
export function useTwoLines({ text, ending, cutEnding }: Lines) {
  const ref = useRef<HTMLParagraphElement>(null);
  const [cut, setCut] = useState<string>();

  useLayoutEffect(() => {
    const update = () => {
      if (ref.current) setCut(measure(ref.current, { text, ending, cutEnding }));
    };
    update();
    // The typeface may come later, and the phone may be turned.
    document.fonts?.addEventListener('loadingdone', update);
    window.addEventListener('resize', update);
    return () => {
      document.fonts?.removeEventListener('loadingdone', update);
      window.removeEventListener('resize', update);
    };
  }, [text, ending, cutEnding]);

  return { ref, cut };
}
