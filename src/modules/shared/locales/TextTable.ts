/** Texts by key; nested records are addressed by their keys joined with dots. */
export interface TextTable {
  readonly [key: string]: string | readonly string[] | TextTable;
}

/** A table, or how to fetch it when its language is first shown. */
export type TextSource = TextTable | (() => Promise<TextTable>);
