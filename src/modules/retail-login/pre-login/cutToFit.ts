/** A word with the blanks behind it; Chinese has none, and may be cut after any character. */
const WORD = /[\u2e80-\u9fff\uff00-\uffef]\s*|[^\s\u2e80-\u9fff\uff00-\uffef]+\s*/g;

/** The longest beginning of the text that ends between words and fits. */
export function cutToFit(text: string, fits: (beginning: string) => boolean): string {
  const words = text.match(WORD) ?? [];
  const take = (count: number) => words.slice(0, count).join('').trimEnd();
  let [fitting, tooMany] = [0, words.length + 1];
  while (tooMany - fitting > 1) {
    const count = Math.floor((fitting + tooMany) / 2);
    if (fits(take(count))) fitting = count;
    else tooMany = count;
  }
  return take(fitting);
}
