// What stands round every routed screen, from the outside in: the error boundary, the web till's gate,
// and the check that this device belongs to a store.
import { type Component, ErrorBoundary, type ParentProps, Show } from "solid-js";
import { translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { reportDrawingError } from "#frame/agent/error-reports.ts";
import { inUse } from "#frame/interruptions/in-use.ts";
import { isWebTill } from "#frame/page/page.ts";
import { Button } from "#ui/button.tsx";
import { LoadFailure } from "#ui/lazy.tsx";
import { JoinStore } from "../device/index.ts";
import { WebTillGate } from "../webtill/index.ts";
import { reloadIfServed } from "./reload-if-served.ts";
import { retryAtNextUpdate } from "./retry-at-next-update.ts";

/**
 * Chosen once, when the module loads. Elsewhere than on the web till the gate just passes its
 * children through.
 */
const Gate = isWebTill ? WebTillGate : (props: ParentProps) => <>{props.children}</>;

/**
 * Call it once per route, outside drawing, as it makes a new component each time. Only an explicit
 * false for paired brings up JoinStore; while the answer is still undefined the screen is drawn.
 */
export function ScreenFrame(Screen: Component): Component {
  return () => (
    <ErrorBoundary fallback={(failure, retry) => <ScreenFailure failure={failure} onRetry={retry} />}>
      <Gate>
        <Show when={agentStore.paired !== false} fallback={<JoinStore />}>
          <Screen />
        </Show>
      </Gate>
    </ErrorBoundary>
  );
}

function ScreenFailure(props: { failure: unknown; onRetry: () => void }) {
  reportDrawingError(props.failure);
  const { failure, onRetry } = props;
  // Code that failed to load needs a fresh page, but if the server does not answer, the screen is
  // merely drawn again.
  const retry = () => (failure instanceof LoadFailure ? reloadIfServed(onRetry) : onRetry());
  // Without a press, a reload must not interrupt somebody's work, so while the screen is in use it
  // is only redrawn.
  retryAtNextUpdate(() => (inUse() ? onRetry() : retry()));
  return (
    <main class="page-notice">
      <p role="alert">{translate("Something went wrong on this screen.")}</p>
      <Button nextStep size="large" onPress={retry}>
        {translate("Try again")}
      </Button>
    </main>
  );
}
