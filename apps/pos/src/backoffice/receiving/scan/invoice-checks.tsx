// The findings on a scanned invoice, the warnings first.
import { createMemo, Index, Show } from "solid-js";
import { translate } from "#core";
import { Finding, Findings, Verdict } from "#ui/verdict.tsx";
import type { InvoiceFinding } from "./check-invoice.ts";

export interface InvoiceChecksProps {
  warnings: readonly InvoiceFinding[];
  /**
   * Called with an index into the invoice's lines; without it no finding can be pressed.
   */
  onLine?: (index: number) => void;
}

function heading(warn: number): string {
  // Reached when there are findings but no warnings among them; an empty list shows the fallback
  // instead.
  if (warn === 0) return translate("Worth a look");
  return warn === 1
    ? translate("{warn} thing to check before you receive", { warn })
    : translate("{warn} things to check before you receive", { warn });
}

export function InvoiceChecks(props: InvoiceChecksProps) {
  // A memo because the tone, the heading and the list all read it. Splitting by severity keeps the
  // order of checkInvoice within each group.
  const grave = createMemo(() => props.warnings.filter(({ severity }) => severity === "warn"));
  const slight = () => props.warnings.filter(({ severity }) => severity === "info");

  // Findings on the totals or the supplier have no line and get no press action. The test is
  // against undefined because 0 is the first line.
  function opener({ line }: InvoiceFinding) {
    const { onLine } = props;
    return onLine && line !== undefined ? () => onLine(line) : undefined;
  }

  return (
    <Show
      when={props.warnings.length > 0}
      fallback={
        <Verdict tone="ok">
          <p class="good">{translate("Read and checked: prices, quantities and totals look right.")}</p>
        </Verdict>
      }
    >
      <Verdict tone={grave().length > 0 ? "bad" : "ok"} heading={heading(grave().length)}>
        <Findings>
          <Index each={[...grave(), ...slight()]}>
            {(finding) => (
              <Finding
                text={finding().text}
                tone={finding().severity === "warn" ? "warn" : undefined}
                onPress={opener(finding())}
              />
            )}
          </Index>
        </Findings>
      </Verdict>
    </Show>
  );
}
