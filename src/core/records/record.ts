/** What every record of the server carries. The server raises `version` by one with each accepted write. */
export interface ServerRecord {
  id: string;
  version: number;
  /** Other words by which it is found. */
  aliases?: string[];
}

/** The answer of every list. */
export interface Items<T> {
  items: T[];
}
