import { useState } from 'react';
import { getBrowserName } from './getBrowserName';

export function useBrowserName(): string {
  const [name] = useState(getBrowserName);
  return name;
}
