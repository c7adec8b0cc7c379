/** Splits "('selector')?.member". A selector can't hold a dot. */
function getSelector(argument: string): { selector: string; member?: string } {
  const [first = '', member] = argument.split(/\?*\./);
  const written = member ? first : argument;
  const selector = written
    .replace("('", '')
    .replace("')", '')
    // An id may begin with a digit.
    .replace(/=([\w-]+)\]/g, '="$1"]');
  return member ? { selector, member } : { selector };
}

/** A property, or an attribute by `getAttribute`. No other method is called, since others change the page. */
function readMember(element: Element | null, member: string | undefined): unknown {
  if (!element || !member) return element;
  const [, method, argument = ''] = /^(\w+)\((.*)\)$/s.exec(member) ?? [];
  if (!method) return Reflect.get(element, member);
  return method === 'getAttribute' ? element.getAttribute(argument.replaceAll("'", '')) : '';
}

export function getDomQuerySelector(argument: string): unknown {
  const { selector, member } = getSelector(argument);
  return readMember(document.querySelector(selector), member);
}

export function getDomQuerySelectorAll(argument: string): Element[] {
  return [...document.querySelectorAll(getSelector(argument).selector)];
}

export function getDomElementById(argument: string): unknown {
  const { selector, member } = getSelector(argument);
  return readMember(document.getElementById(selector), member);
}
