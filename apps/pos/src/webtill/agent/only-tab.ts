// Two tabs of one role share a database and a device id, and would give two events the same number. So the second
// waits until the first is closed.
import { createSignal } from "solid-js";

/** A page that is loaded anew may wait a moment for itself. */
const patienceMs = 1000;

const [openElsewhere, setOpenElsewhere] = createSignal(false);

/** Another tab has this screen, and somebody here should know. */
export { openElsewhere };

export function becomeOnlyTab(role: string): Promise<void> {
  return new Promise((granted, refused) => {
    if (!navigator.locks) return granted();
    const patience = setTimeout(() => setOpenElsewhere(true), patienceMs);
    const holdForGood = () =>
      new Promise(() => {
        clearTimeout(patience);
        setOpenElsewhere(false);
        granted();
      });
    navigator.locks.request(`korvu-webtill-${role}`, holdForGood).catch(refused);
  });
}
