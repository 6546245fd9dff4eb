// What stands round every routed screen, from the outside in: the error boundary, the web till's gate,
// and the check that this device belongs to a store.
import { type Component, ErrorBoundary, type ParentProps, Show } from "solid-js";
import { translate } from "#core";
import { Button } from "#ui/button.tsx";
import { agentStore } from "../agent/agent-store.ts";
import { LoadFailure, offeredScreen } from "../offers.tsx";
import { isWebTill } from "../page/page.ts";
import { reportDrawingError } from "./error-reports.ts";

const Gate = isWebTill ? offeredScreen("WebTillGate") : (props: ParentProps) => <>{props.children}</>;
const JoinStore = offeredScreen("JoinStore");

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
  const retry = () => (props.failure instanceof LoadFailure ? reloadIfServed() : props.onRetry());
  return (
    <main class="page-notice">
      <p role="alert">{translate("Something went wrong on this screen.")}</p>
      <Button tone="primary" class="btn-xl" onPress={retry}>
        {translate("Try again")}
      </Button>
    </main>
  );
}

/** While the server is away this notice stays: the browser's own error page has no key to come back by. */
function reloadIfServed(): Promise<void> {
  return fetch(location.href, { cache: "no-store" }).then(() => location.reload());
}
