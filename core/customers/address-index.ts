// Suggests saved addresses for a typed text: those that hold every typed word, anywhere, the newest first.
import { omitAbsent } from "../values/records.ts";
import { addressIdentity, addressLine, type CustomerAddress } from "./address.ts";
import type { CustomerRecord, SavedAddress } from "./customer-record.ts";
import { type Filing, RecencyIndex } from "./recency-index.ts";
import { addRunKeys } from "./search-keys.ts";
import { addressKey } from "./words.ts";

export type SavedAddressHit = Pick<CustomerAddress, "line" | "unit" | "lat" | "lng"> & { source: "saved" };

interface Entry {
  address: SavedAddress;
  /**
   * The words of unit and line together, separated by spaces; `search` tests the typed words
   * against this.
   */
  key: string;
}

const filing: Filing<Entry> = {
  timeOf: ({ address }) => address.last_used,
  keysOf: ({ key }) => addRunKeys([], key),
};

function entriesOf({ addresses }: CustomerRecord): Entry[] {
  return addresses.map((address) => ({ address, key: addressKey(addressLine(address)) }));
}

function hitOf({ address: { line, unit, lat, lng } }: Entry): SavedAddressHit {
  // Half a pin is dropped. The test is for undefined because 0 is a valid coordinate.
  const pin = lat === undefined || lng === undefined ? {} : { lat, lng };
  return omitAbsent({ line, unit, ...pin, source: "saved" });
}

export class AddressIndex {
  private readonly index: RecencyIndex<Entry>;

  constructor(records: readonly CustomerRecord[]) {
    // Filed by customer id, as in `put`, with all of a customer's addresses as one group.
    this.index = new RecencyIndex(
      filing,
      records.map((record) => [record.customer_id, entriesOf(record)]),
    );
  }

  put(record: CustomerRecord): void {
    this.index.put(record.customer_id, entriesOf(record));
  }

  /** An address that several customers share is given once. */
  search(text: string, limit: number): SavedAddressHit[] {
    const typed = addressKey(text);
    // Without this, splitting the empty key would give one empty word, which every address
    // contains.
    if (!typed) return [];
    const words = typed.split(" ");
    const given = new Set<string>();
    // Remembers each match in `given`, so asking twice about one entry answers false the second
    // time. Duplicates are turned down here, before the hits are gathered, so they take no place
    // in the result.
    const isNewMatch = ({ address, key }: Entry) => {
      // Order and word boundaries do not matter: the words "ain" and "12" both match the key "12
      // main".
      if (!words.every((word) => key.includes(word))) return false;
      const identity = addressIdentity(address);
      const isNew = !given.has(identity);
      given.add(identity);
      return isNew;
    };
    return this.index
      .find(
        words.flatMap((word) => addRunKeys([], word)),
        isNewMatch,
        limit,
      )
      .map(hitOf);
  }
}
