import { create } from 'zustand';

type SchemaRequestHeader = Readonly<Record<string, string>>;

interface SchemaRequestHeaderState {
  schemaRequestHeader: SchemaRequestHeader;
  getSchemaRequestHeader: () => SchemaRequestHeader;
  resetSchemaRequestHeader: () => void;
  setSchemaRequestHeader: (header: SchemaRequestHeader) => void;
  updateSchemaRequestHeader: (header: SchemaRequestHeader) => void;
  setKopaNonce: (nonce: string) => void;
  setKopaToken: (token: string) => void;
}

export const useSchemaRequestHeaderStore = create<SchemaRequestHeaderState>()((set, get) => {
  const update = (header: SchemaRequestHeader) =>
    set(({ schemaRequestHeader }) => ({ schemaRequestHeader: { ...schemaRequestHeader, ...header } }));
  return {
    schemaRequestHeader: {},
    getSchemaRequestHeader: () => get().schemaRequestHeader,
    resetSchemaRequestHeader: () => set({ schemaRequestHeader: {} }),
    setSchemaRequestHeader: (schemaRequestHeader) => set({ schemaRequestHeader }),
    updateSchemaRequestHeader: update,
    setKopaNonce: (kopaNonce) => update({ kopaNonce }),
    setKopaToken: (kopaToken) => update({ kopaToken }),
  };
});
