import type { Mep, MepFrameSize, MepOptions } from '@/modules/login/chat/mep';

const TEXTS = {
  en: { hello: 'Shall I place the order we spoke of?', confirm: 'Confirm order', done: 'Order confirmed' },
  'zh-Hant': { hello: '需要為您下達我們談及的指示嗎？', confirm: '確認指示', done: '指示已確認' },
  'zh-Hans': { hello: '需要为您下达我们谈及的指示吗？', confirm: '确认指示', done: '指示已确认' },
};

const PAGE = `
  <style>
    body { margin: 0; padding: 16px; font: 16px sans-serif; }
    p { width: fit-content; padding: 12px 16px; border-radius: 16px; background: #e8f1fd; }
    button { min-height: 44px; padding: 0 24px; font: inherit; }
  </style>
  <h1></h1><p id="hello"></p><button></button><p id="answer" role="status" hidden></p>`;

/** A chat of one message, whose order the client may confirm. */
class BrowserChat {
  private readonly frame = document.createElement('iframe');
  private readonly options: MepOptions;
  private asked = '';

  constructor(title: string, options: MepOptions) {
    this.options = options;
    this.frame.title = title;
    this.frame.style.border = '0';
    this.frame.srcdoc = PAGE;
    this.frame.onload = () => {
      this.find('h1').textContent = title;
      this.find('button').onclick = () => this.confirm();
      this.speak(options.locale_code);
      options.getUnreadMessageCount(1);
      options.onInitSuccess();
    };
    this.resize(options);
    document.getElementById(options.tagid4iframe)?.append(this.frame);
  }

  resize({ iframewidth, iframeheight }: MepFrameSize): void {
    Object.assign(this.frame.style, { width: iframewidth, height: iframeheight });
    if (iframewidth !== '0px') this.options.getUnreadMessageCount(0);
  }

  speak(locale: MepOptions['locale_code']): void {
    const { hello, confirm, done } = TEXTS[locale];
    this.find('#hello').textContent = hello;
    this.find('button').textContent = confirm;
    this.find('#answer').textContent = done;
  }

  /** Only the question that was asked last can be answered. */
  hear(payloadText: string | null, status: boolean): void {
    this.find('#answer').hidden = !status || payloadText !== this.asked;
  }

  private confirm(): void {
    const question = {
      event_type: 'confirm_transaction',
      action: 'confirm',
      transaction_type: 'order',
      binder_id: 'binder-1',
      request_id: `request-${Date.now()}`,
    };
    this.asked = JSON.stringify(question);
    this.options.check2FAStatus(question);
  }

  private find(selector: string): HTMLElement {
    const element = this.frame.contentDocument?.querySelector<HTMLElement>(selector);
    if (!element) throw new Error('The chat has left the page');
    return element;
  }
}

/** Stands in for the chat vendor's script. */
export function createBrowserChat(): Mep {
  let chat: BrowserChat | undefined;
  return {
    showCustomerChat: (options) => {
      chat = new BrowserChat('Your relationship manager', options);
    },
    portal: (options) => {
      chat = new BrowserChat('Your clients', options);
    },
    portalResize: (size) => chat?.resize(size),
    changeLanguage: (locale) => chat?.speak(locale),
    loadDocumentView: () => {},
    set2FAStatus: (payloadText, status) => chat?.hear(payloadText, status),
  };
}
