import { addBackHandler } from './backPress';
import { DOUBLE_TAP_MS } from './doubleTap';
import { pageOrigin } from './pageSettings';

export const returnAddress = (_scheme: string): string => `${pageOrigin}/signed-in.html`;

const styles = {
  sheet:
    'position:fixed;inset:0;z-index:2147483000;background:#74E09A;display:flex;flex-direction:column',
  bar: 'display:flex;justify-content:flex-end;flex:none',
  close:
    'width:48px;height:48px;border:0;background:none;color:#424242;font:28px/48px sans-serif;cursor:pointer',
  page: 'flex:1;width:100%;border:0',
};

/**
 * A page within this one leaves its entries in the history, and the back button would do nothing on
 * each of them. What this gives goes back below them.
 */
const catchEntries = (onBack: () => void) => {
  // Cuts off what lies ahead, so that the length tells how many entries were added.
  history.pushState(history.state, '');
  const { length } = history;
  let isBelow = false;
  const goBelow = () => {
    isBelow = true;
    onBack();
  };
  window.addEventListener('popstate', goBelow);
  return () => {
    window.removeEventListener('popstate', goBelow);
    if (!isBelow) history.go(length - 1 - history.length);
  };
};

// A window of its own would be blocked: the learner's press is long over when the address is ready.
export const openHostedPage = (url: string, returnsTo: string): Promise<string | undefined> =>
  new Promise((resolve) => {
    const sheet = document.createElement('div');
    sheet.style.cssText = styles.sheet;
    sheet.setAttribute('role', 'dialog');
    sheet.setAttribute('aria-label', 'Sign in');

    const bar = document.createElement('div');
    bar.style.cssText = styles.bar;
    const close = document.createElement('button');
    close.style.cssText = styles.close;
    close.type = 'button';
    close.textContent = '×';
    close.setAttribute('aria-label', 'Close');
    const page = document.createElement('iframe');
    page.style.cssText = styles.page;
    page.title = 'Sign in';
    page.src = url;
    // The second half of a double tap on "Sign up" would find "Cancel" there.
    page.style.pointerEvents = 'none';
    setTimeout(() => {
      page.style.pointerEvents = '';
    }, DOUBLE_TAP_MS);

    const leaveEntries = catchEntries(() => finish());
    const finish = (address?: string) => {
      stopCatchingBack();
      sheet.remove();
      leaveEntries();
      resolve(address);
    };
    const stopCatchingBack = addBackHandler(() => {
      finish();
      return true;
    });

    page.addEventListener('load', () => {
      let address: string | undefined;
      try {
        address = page.contentWindow?.location.href;
      } catch {
        // Still on the provider's own origin, which keeps its address to itself.
        page.focus();
        return;
      }
      if (address?.split('?')[0] === returnsTo) {
        finish(address);
        return;
      }
      // No page within another takes the focus by itself.
      (page.contentDocument?.querySelector<HTMLElement>('[autofocus]') ?? page).focus();
    });
    close.addEventListener('click', () => finish());

    bar.append(close);
    sheet.append(bar, page);
    document.body.append(sheet);
    close.focus();
  });
