// Joining the rewards programme, and what a member holds.
import { createSignal, For, Match, onMount, Show, Switch } from "solid-js";
import { formatVoucherCode, maskPhone, type RewardsStanding, rewardsWording, translate } from "#core";
import { formatMoneyPlain } from "#frame/display/money.ts";
import { Button } from "#ui/button.tsx";
import { CheckBox } from "#ui/fields.tsx";
import { Sheet } from "#ui/sheet.tsx";
import { toast } from "#ui/toasts.tsx";
import { unfinishedOrder } from "./current-customer.ts";
import { cachedRewards, currentRewardsConfig, enrolRewards, loadRewards, pointsWording } from "./rewards.ts";

/**
 * `RewardsPanel` asks for a fresh standing when it mounts and draws whatever the cache in
 * rewards.ts holds, so a later answer appears by itself. For a non-member it opens
 * `JoinRewardsSheet`, whose successful join writes to that same cache and so turns the panel to
 * the member's view. The brand is read from the catalog at each use and is empty while there is no
 * programme.
 */
const brand = () => currentRewardsConfig()?.brand ?? "";

/**
 * Holds no state of its own: the caller keeps the tick and decides what depends on it. The new
 * customer sheet uses it too, so both places ask in the same words.
 */
export function RewardsConsent(props: { checked: boolean; onChange: (checked: boolean) => void }) {
  return (
    <div class="stack stack-tight">
      <CheckBox checked={props.checked} onChange={props.onChange}>
        {translate("Customer agrees to join {brand} rewards", { brand: brand() })}
      </CheckBox>
      <p class="aside">
        {translate("{rewardsWording} Ask them first; only tick it if they say yes.", {
          rewardsWording: rewardsWording(brand()),
        })}
      </p>
    </div>
  );
}

/**
 * With 1 point per rand and a voucher at 100 points, it reads "1 point for every R1 paid; at 100
 * points they get an … voucher by themselves." Without a voucher the sentence ends after the rate,
 * and without a programme it is empty.
 */
function programmeText(): string {
  const programme = currentRewardsConfig();
  if (!programme) return "";
  const { points_per_rand, voucher } = programme;
  if (!voucher) return `${pointsWording(points_per_rand)}.`;
  const values = { points: voucher.points, R: formatMoneyPlain(voucher.value) };
  return (
    pointsWording(points_per_rand) +
    translate("; at {points} points they get an {R} voucher by themselves.", values)
  );
}

/**
 * The button stays disabled until the box is ticked, because `enrolRewards` reports the customer's
 * agreement as given without looking at any tick itself.
 */
export function JoinRewardsSheet(props: { phone: string; name?: string; onClose: () => void }) {
  const [agreed, setAgreed] = createSignal(false);
  // Once they have agreed, the till may be serving somebody else.
  const servedOrderId = unfinishedOrder()?.id;

  async function join(): Promise<void> {
    // A join that did not go through leaves the sheet open with the tick in place, ready for
    // another press.
    if (!(await enrolRewards(props.phone, props.name, servedOrderId))) return;
    toast(translate("Joined {x} rewards: this order earns points", { x: brand() }));
    props.onClose();
  }

  return (
    <Sheet
      title={translate("Join rewards")}
      onClose={props.onClose}
      footer={
        <Button nextStep size="large" disabled={!agreed()} onPress={join}>
          {translate("Join rewards")}
        </Button>
      }
    >
      <div class="stack">
        <bdi class="figure">{maskPhone(props.phone)}</bdi>
        <p>{programmeText()}</p>
        <RewardsConsent checked={agreed()} onChange={setAgreed} />
      </div>
    </Sheet>
  );
}

/**
 * Expects a standing that was really counted; the panel keeps offline ones away from it. With 80
 * points and the next voucher at 100, it says that 20 more are needed. Missing points count as 0,
 * and an empty voucher list hides the hint on how to pay with one.
 */
function Holdings(props: { standing: RewardsStanding }) {
  const points = () => props.standing.points ?? 0;
  return (
    <>
      <p>
        <b>{points()}</b> {points() === 1 ? translate("point") : translate("points")}
      </p>
      <Show when={props.standing.next}>
        {(next) => (
          <p>
            {translate("{x} more to an {R} voucher", {
              x: next().points - points(),
              R: formatMoneyPlain(next().value),
            })}
          </p>
        )}
      </Show>
      <Show when={props.standing.vouchers?.length}>
        <ul>
          <For each={props.standing.vouchers}>
            {({ value, code, expires_at }) => (
              <li>
                <b>{translate("{R} off", { R: formatMoneyPlain(value) })}</b> ·{" "}
                <bdi data-remote-mask>{formatVoucherCode(code)}</bdi>{" "}
                {expires_at
                  ? translate("until {slice}", { slice: new Date(expires_at).toISOString().slice(0, 10) })
                  : ""}
              </li>
            )}
          </For>
        </ul>
        <p class="aside">
          {translate("To use one, pay with Voucher and type the number (or scan it from their phone).")}
        </p>
      </Show>
    </>
  );
}

export function RewardsPanel(props: { phone: string }) {
  const [joining, setJoining] = createSignal(false);
  // Undefined until something is known of this number. The first branch below therefore compares
  // with `false`: an unknown standing must fall through to the waiting text and not read as "not a
  // member". The offline branch has to come before the holdings, or a member without counted
  // points would be shown with 0.
  const standing = () => cachedRewards(props.phone);
  // Forced, so that a standing from earlier shows at once and is still refreshed.
  onMount(() => void loadRewards(props.phone, true));

  return (
    <section class="stack stack-tight well">
      <h3>{translate("{brand} rewards", { brand: brand() })}</h3>
      <Switch fallback={<p>{translate("Checking their points…")}</p>}>
        <Match when={standing()?.member === false}>
          <div class="spread">
            <p>{translate("Not a member yet.")}</p>
            <Button size="small" onPress={() => setJoining(true)}>
              {translate("Join rewards")}
            </Button>
          </div>
        </Match>
        <Match when={standing()?.offline}>
          <p>{translate("A member. Their points are counted when the till is back online.")}</p>
        </Match>
        <Match when={standing()}>{(held) => <Holdings standing={held()} />}</Match>
      </Switch>
      <Show when={joining()}>
        <JoinRewardsSheet phone={props.phone} onClose={() => setJoining(false)} />
      </Show>
    </section>
  );
}
