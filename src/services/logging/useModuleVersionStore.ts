import { create } from 'zustand';

type ModuleVersions = Readonly<Record<string, string>>;

interface ModuleVersionState {
  /** The version of each package that is built into the page. */
  moduleVersions: ModuleVersions;
  setModuleVersions: (versions: ModuleVersions) => void;
  getModuleVersion: (packageName: string) => string;
}

export const useModuleVersionStore = create<ModuleVersionState>()((set, get) => ({
  moduleVersions: {},
  setModuleVersions: (moduleVersions) => set({ moduleVersions }),
  getModuleVersion: (packageName) => get().moduleVersions[packageName] ?? '',
}));
