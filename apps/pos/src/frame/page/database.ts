// The browser's object database, for what is too large for web storage. Every call is one transaction,
// and settles only when that has been committed or undone.

type StoreName<Records> = keyof Records & string;

/** What can be done within one transaction. `key` is for a store without a key path. */
export interface DatabaseWriter<Records> {
  put<S extends StoreName<Records>>(store: S, record: Records[S], key?: string): void;
  delete(store: StoreName<Records>, key: string): void;
  clear(store: StoreName<Records>): void;
}

interface StorePart {
  after?: string;
  limit?: number;
}

/** `Records` maps the name of each store to what it holds. */
interface Database<Records> {
  get<S extends StoreName<Records>>(store: S, key: string): Promise<Records[S] | undefined>;
  /** In the order of their keys, and no more than `limit` of those after a key. */
  getAll<S extends StoreName<Records>>(store: S, part?: StorePart): Promise<Records[S][]>;
  /** Without those that are not there. */
  getMany<S extends StoreName<Records>>(store: S, keys: readonly string[]): Promise<Records[S][]>;
  /** All of the changes or none. They must be made at once, without an `await` between them. */
  write(changes: (writer: DatabaseWriter<Records>) => void): Promise<void>;
  /** A delete that fails or is blocked counts as done. The next call makes the database anew. */
  drop(): Promise<void>;
}

interface DatabaseOptions {
  /** "strict": a write settles only once it is on the disk. */
  durability?: IDBTransactionDurability;
  /** This page or another is deleting the database. */
  onDeleted?(): void;
}

/** Opened at its first use, with the stores that are missing. An open that failed fails every call. */
export function createDatabase<Records>(
  name: string,
  stores: Record<StoreName<Records>, { keyPath?: string }>,
  { durability, onDeleted }: DatabaseOptions = {},
): Database<Records> {
  let connection: Promise<IDBDatabase> | undefined;

  function open(): Promise<IDBDatabase> {
    return new Promise((resolve, reject) => {
      const request = indexedDB.open(name, 1);
      request.onupgradeneeded = () => {
        for (const [store, options] of Object.entries<IDBObjectStoreParameters>(stores)) {
          if (!request.result.objectStoreNames.contains(store))
            request.result.createObjectStore(store, options);
        }
      };
      request.onsuccess = () => {
        // Another tab is deleting it, or the browser has cut the connection: the next call opens a new one.
        request.result.onversionchange = request.result.onclose = ({ type }: Event) => {
          request.result.close();
          connection = undefined;
          if (type === "versionchange") onDeleted?.();
        };
        resolve(request.result);
      };
      request.onerror = () => reject(request.error ?? new Error("IndexedDB unavailable"));
      request.onblocked = () => reject(new Error("IndexedDB unavailable"));
    });
  }

  async function transact<T>(
    scope: string[],
    mode: IDBTransactionMode,
    work: (transaction: IDBTransaction) => T,
  ): Promise<T> {
    connection ??= open();
    const transaction = (await connection).transaction(scope, mode, { durability });
    return new Promise((resolve, reject) => {
      transaction.onerror = ({ target }) =>
        reject((target instanceof IDBRequest && target.error) || new Error("IndexedDB write failed"));
      transaction.onabort = () => reject(transaction.error ?? new Error("IndexedDB write aborted"));
      try {
        const outcome = work(transaction);
        transaction.oncomplete = () => resolve(outcome);
      } catch (failure) {
        // Left alone, it would commit the changes that came before the failure.
        transaction.abort();
        reject(failure);
      }
    });
  }

  async function read<T>(store: string, ask: (records: IDBObjectStore) => IDBRequest<T>): Promise<T> {
    return (await transact([store], "readonly", (transaction) => ask(transaction.objectStore(store)))).result;
  }

  return {
    get: (store, key) => read(store, (records) => records.get(key)),
    getAll: (store, { after, limit } = {}) =>
      read(store, (records) =>
        records.getAll(after === undefined ? undefined : IDBKeyRange.lowerBound(after, true), limit),
      ),
    async getMany<S extends StoreName<Records>>(store: S, keys: readonly string[]) {
      const requests = await transact([store], "readonly", (transaction) =>
        keys.map((key): IDBRequest<Records[S] | undefined> => transaction.objectStore(store).get(key)),
      );
      return requests.flatMap(({ result }) => result ?? []);
    },
    write: (changes) =>
      transact(Object.keys(stores), "readwrite", (transaction) =>
        changes({
          put: (store, record, key) => transaction.objectStore(store).put(record, key),
          delete: (store, key) => transaction.objectStore(store).delete(key),
          clear: (store) => transaction.objectStore(store).clear(),
        }),
      ),
    drop: () =>
      new Promise((done) => {
        connection = undefined;
        // This page's own connection closes like any other, when it hears of the delete.
        const request = indexedDB.deleteDatabase(name);
        request.onsuccess = request.onerror = request.onblocked = () => done();
      }),
  };
}
