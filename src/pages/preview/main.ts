import { describeSwitch } from './describeSwitch';
import { deviceSizes } from './deviceSizes';
import { findElement } from './findElement';
import { placeDevice } from './placeDevice';
import { spinUntilLoaded } from './spinUntilLoaded';
import { startTips } from './tipsPopup';

const [firstDevice] = deviceSizes;

function adjustZoom(width: number, height: number): void {
  Object.assign(
    findElement('.device-container').style,
    { width: `${width}px`, height: `${height}px` },
    placeDevice({ width, height }, { width: window.innerWidth, height: window.innerHeight }),
  );
}

function createChoice({ value, label, width, height }: (typeof deviceSizes)[number]): HTMLElement {
  const checked = value === firstDevice.value;
  const radio = Object.assign(document.createElement('input'), {
    type: 'radio',
    name: 'device',
    value,
    checked,
  });
  radio.addEventListener('change', () => adjustZoom(width, height));
  const choice = document.createElement('label');
  choice.append(radio, label);
  return choice;
}

function showSwitch(): void {
  const { text, href } = describeSwitch(window.location.href);
  findElement('#switch-text').textContent = text;
  findElement<HTMLAnchorElement>('#env-switch-link').href = href;
}

startTips();
showSwitch();
spinUntilLoaded(findElement('.loading-spinner'), findElement('iframe'));
findElement('#devices').append(...deviceSizes.map(createChoice));
adjustZoom(firstDevice.width, firstDevice.height);
