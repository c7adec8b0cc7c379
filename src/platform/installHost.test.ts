import { getByRole, queryByRole } from '@testing-library/dom';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { AesEncryptUtils, EncryptionAlgorithm } from '@/services/crypto/AesEncryptUtils';
import { installHost } from './installHost';
import { hideNativeSheet } from './nativeSheet';

const page = document.documentElement;
const TERMS = { configs: [], title: 'Terms', agreeText: 'Agree', rejectText: 'Reject' };

function install() {
  const controls = installHost('ios');
  if (!window.zvBridge) throw new Error('The host is not there');
  return { controls, bridge: window.zvBridge };
}

beforeEach(() => localStorage.clear());
afterEach(() => {
  hideNativeSheet();
  vi.useRealTimers();
  for (const name of ['zvBridge', 'zvEventBus', 'device', 'appInfo', 'hostControls']) {
    Reflect.deleteProperty(window, name);
  }
});

it('remembers what the page stores when the page is loaded again', async () => {
  const before = install().bridge;
  expect(await before.defaultStorage.get('key')).toBe('key not exist');
  await before.defaultStorage.set('key', 'value');
  await before.biometric.saveInfo({ userId: 'u', deviceIdentifier: 'd', registerStatus: true });

  const after = install().bridge;
  expect(await after.defaultStorage.get('key')).toBe('value');
  expect(await after.securityStorage.get('key')).toBe('');
  expect((await after.biometric.loadInfo()).registerStatus).toBe(true);
});

it('ends prompts as it is told, also before the page is loaded', async () => {
  window.hostControls = { biometric: 'cancel' };
  const { bridge, controls } = install();
  const texts = { reasonText: '', cancelText: '' };
  await expect(bridge.biometric.getAccessSeed(texts)).rejects.toBe('cancel');
  controls.biometric = 'succeed';
  expect(await bridge.biometric.getAccessSeed(texts)).not.toBe('');
  controls.softToken = 'fail';
  await expect(bridge.zvSoftToken.changePin()).rejects.toHaveProperty('errorCode');
});

it('answers the native views by their buttons', async () => {
  const { bridge } = install();
  const first = bridge.tnc.open(TERMS);
  getByRole(page, 'button', { name: 'Agree' }).click();
  expect(await first).toBe('agree');

  const replaced = bridge.tnc.open(TERMS);
  const last = bridge.tnc.open(TERMS);
  expect(await replaced).toBe('close');
  getByRole(page, 'button', { name: 'Reject' }).click();
  expect(await last).toBe('close');
});

it('hands over the secure keyboard as a cipher and its key', async () => {
  const { bridge, controls } = install();
  controls.typedPassword = 'pässword';
  const [data = '', key] = (await bridge.securityKeyboard.get()).split('|');
  expect(AesEncryptUtils.decrypt(EncryptionAlgorithm['AES-GCM'], { data, key })).toBe('pässword');
});

describe('the session timers', () => {
  const OPTIONS = { warningInterval: 150, logoutInterval: 180, backgroundInterval: 180 };

  async function startIdle() {
    vi.useFakeTimers();
    const { bridge, controls } = install();
    await bridge.sessionService.startIdleTimer(OPTIONS);
    return { bridge, names: () => controls.events.map(({ eventType }) => eventType) };
  }

  it('warn an idle client, then end the session', async () => {
    const { names } = await startIdle();
    vi.advanceTimersByTime(100_000);
    window.dispatchEvent(new Event('keydown'));
    vi.advanceTimersByTime(150_000);
    expect(getByRole(page, 'button', { name: 'Stay logged in' })).toBeDefined();
    window.dispatchEvent(new Event('keydown'));
    vi.advanceTimersByTime(29_999);
    expect(names()).toEqual([]);
    await vi.advanceTimersByTimeAsync(1);
    expect(names()).toEqual(['sessionInvalidated']);
    expect(queryByRole(page, 'button', { name: 'Stay logged in' })).toBeNull();
  });

  it.each([
    ['Stay logged in', []],
    ['Log out', ['logoutAction']],
  ])('heed "%s"', async (name, events) => {
    const { names } = await startIdle();
    vi.advanceTimersByTime(170_000);
    getByRole(page, 'button', { name }).click();
    await vi.advanceTimersByTimeAsync(149_000);
    expect(names()).toEqual(events);
  });

  it('end the session when the keep-alive fails', async () => {
    vi.useFakeTimers();
    const { bridge, controls } = install();
    const options = { offsetTime: 60, market: 'ae', expBaseUrl: '', webExpBaseUrl: '' };
    await bridge.sessionService.startKopaSessionTimer(options);
    vi.advanceTimersByTime(60_000);
    expect(controls.events).toEqual([]);
    controls.keepAlive = 'fail';
    vi.advanceTimersByTime(600_000);
    expect(controls.events).toEqual([{ eventType: 'sessionInvalidated', payload: [] }]);
  });
});
