import { expect, it, vi } from 'vitest';
import { safeLocalStorage, safeSessionStorage } from './browserStorage';
import { useSystemPreferenceStore } from './navigation/useSystemPreferenceStore';

const refuse = () => {
  throw new DOMException('Access is denied for this document.', 'SecurityError');
};

it('is empty where the browser denies it, and takes what is written as lost', () => {
  safeSessionStorage.setItem('key', 'kept');
  expect(safeSessionStorage.getItem('key')).toBe('kept');
  const denied = vi.spyOn(window, 'sessionStorage', 'get').mockImplementation(refuse);
  expect(safeSessionStorage.getItem('key')).toBeNull();
  safeSessionStorage.removeItem('key');
  denied.mockRestore();
  expect(safeSessionStorage.getItem('key')).toBe('kept');
});

it('lets a store that is kept there change although the storage is full', () => {
  vi.spyOn(Storage.prototype, 'setItem').mockImplementation(refuse);
  const { updateSystemPreference, getSystemPreferenceByKey } = useSystemPreferenceStore.getState();
  updateSystemPreference({ maintenanceMode: 'Y' });
  expect(getSystemPreferenceByKey('maintenanceMode')).toBe('Y');
  expect(safeLocalStorage.getItem('SYSTEM_PREFERENCES')).toBeNull();
});
