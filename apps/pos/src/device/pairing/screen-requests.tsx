// The screens that wait to be allowed, on every screen of the store but those that guests look at.
import { createMemo } from "solid-js";
import { type AgentStatus, translate } from "#core";
import { agentStore } from "#frame/agent/agent-store.ts";
import { isGuestScreen } from "#frame/agent/guest-screen.ts";
import { askManager } from "#frame/commands/ask-manager.ts";
import { run } from "#frame/commands/run.ts";
import { beep } from "#ui/audio.ts";
import { Button } from "#ui/button.tsx";
import { FloatingBanner } from "#ui/floating-banner.tsx";
import { Keyed } from "#ui/keyed.tsx";
import { onNewIds } from "#ui/new-ids.ts";
import styles from "./screen-requests.module.css";
import { shownName } from "./shown-name.ts";

type ScreenRequest = NonNullable<AgentStatus["screen_requests"]>[number];

/**
 * Allowing takes a manager, to whom the code is repeated for comparison with the waiting screen.
 * Denying, further down, sends its command straight away.
 */
async function allow(request: ScreenRequest): Promise<void> {
  const name = shownName(request);
  const manager = await askManager(
    translate(
      "Allow {name} (code {code}) to use this store's tills? Check the screen shows the same code. A manager must approve.",
      { name, code: request.code },
    ),
    { masked: true },
  );
  // When no manager approves, the request is left as it is: neither allowed nor denied.
  if (!manager) return;
  await run(
    "allowScreen",
    { request: request.id, approved_by: manager.name },
    { okText: translate("{name} can now use this store's tills", { name }) },
  );
}

export function ScreenRequests() {
  // On a guest screen the list is empty, just as when the status is missing. The beep and the
  // banners both read this memo, so such a screen stays silent as well as blank.
  const requests = createMemo(() => (isGuestScreen() ? undefined : agentStore.status?.screen_requests) ?? []);
  // Only the ids are passed on, so a change to a request's name or address doesn't look like a new
  // request.
  onNewIds(() => requests().map(({ id }) => id), beep, { includeFirst: true });

  // Each request has a banner of its own, keyed by id. The buttons call request() when pressed and
  // so use its latest fields.
  return (
    <Keyed each={requests().map((request) => ({ ...request, key: request.id }))}>
      {(request) => (
        <FloatingBanner
          place="top"
          name={shownName(request())}
          tone="warn"
          role="alert"
          wide
          class={styles.request}
        >
          <RequestText request={request()} />
          <Button nextStep size="small" onPress={() => allow(request())}>
            {translate("Allow")}
          </Button>
          <Button size="small" onPress={() => run("denyScreen", { request: request().id })}>
            {translate("Deny")}
          </Button>
        </FloatingBanner>
      )}
    </Keyed>
  );
}

function RequestText(props: { request: ScreenRequest }) {
  // The till is named only when it is another one. A request with till "bar" ends in " at bar" on
  // any other device, but gets no ending on "bar" itself or when the till is missing.
  function elsewhere(): string {
    const { till } = props.request;
    return till && till !== agentStore.device ? translate(" at {till}", { till }) : "";
  }
  return (
    <p class="whole-lines">
      <b>
        <bdi>{shownName(props.request)}</bdi>
      </b>{" "}
      {translate("({ip}, code", { ip: props.request.ip })}{" "}
      <b>
        <code dir="ltr" data-remote-mask>
          {props.request.code}
        </code>
      </b>
      {translate(") wants to connect{x}", { x: elsewhere() })}
    </p>
  );
}
