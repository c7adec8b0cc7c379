interface SheetOptions {
  title: string;
  text?: string;
  /** A page of the web inside the sheet, and a script to run in each page that it loads. */
  page?: { address: string; script?: string };
  buttons?: { label: string; result: string }[];
}

const STYLE = `
  position: fixed; inset: auto 0 0; z-index: 2147483647; padding: 20px; background: #1c1c1e; color: #fff;
  font: 15px/1.5 system-ui, sans-serif; border-radius: 16px 16px 0 0; overflow-wrap: anywhere;`;

let closeOpenSheet: (result?: string) => void = () => {};

/** Stands for a view that the phone app lays over the page. Answers the `result` of the pressed button, or "CLOSED". */
export function showNativeSheet({
  title,
  text = '',
  page,
  buttons = [{ label: 'Close', result: 'CLOSED' }],
}: SheetOptions): Promise<string> {
  hideNativeSheet();
  const sheet = document.createElement('div');
  sheet.role = 'dialog';
  sheet.ariaLabel = `Phone app: ${title}`;
  sheet.style.cssText = STYLE;

  const heading = document.createElement('strong');
  heading.textContent = title;
  const body = document.createElement('p');
  body.textContent = text;
  sheet.append(heading, body);
  if (page) {
    body.style.cssText = 'overflow: hidden; text-overflow: ellipsis; white-space: nowrap;';
    sheet.append(createWebView(title, page));
  }

  // Beside the body, where an open dialog of the page cannot make it unreachable.
  document.documentElement.append(sheet);
  return new Promise((resolve) => {
    const close = (result = 'CLOSED') => {
      sheet.remove();
      resolve(result);
    };
    closeOpenSheet = close;
    for (const { label, result } of buttons) {
      const button = document.createElement('button');
      button.type = 'button';
      button.textContent = label;
      button.style.cssText = 'margin-right: 12px; padding: 10px 16px;';
      button.onclick = () => close(result);
      sheet.append(button);
    }
  });
}

export function hideNativeSheet(): void {
  closeOpenSheet();
}

function createWebView(title: string, { address, script }: NonNullable<SheetOptions['page']>): HTMLElement {
  const view = document.createElement('iframe');
  view.title = title;
  view.style.cssText =
    'display: block; width: 100%; height: 65vh; margin: 12px 0; border: 0; background: #fff;';
  view.src = address;
  view.onload = () => {
    const shown = view.contentDocument;
    // As a script closes a window of its own.
    if (shown?.defaultView) shown.defaultView.close = hideNativeSheet;
    if (script) shown?.head.append(Object.assign(shown.createElement('script'), { text: script }));
  };
  return view;
}
