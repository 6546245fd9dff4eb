// How far something has come: as a bar, or as a row of marks for a few steps.
import { Index } from "solid-js";
import { clamp } from "#core";
import "./styles/progress.css";

export interface ProgressProps {
  /** What is going on, for screen readers. */
  label: string;
  done: number;
  of: number;
}

export function ProgressBar(props: ProgressProps) {
  const percent = () => clamp(Math.round((props.done / Math.max(1, props.of)) * 100), 0, 100);
  return (
    <span class="progress-bar" role="progressbar" aria-label={props.label} aria-valuenow={percent()}>
      <i style={{ width: `${percent()}%` }} />
    </span>
  );
}

export function StepMarks(props: ProgressProps) {
  return (
    <span
      class="step-marks"
      role="progressbar"
      aria-label={props.label}
      aria-valuenow={props.done}
      aria-valuemax={props.of}
    >
      <Index each={Array.from({ length: props.of })}>
        {(_, index) => <i classList={{ lit: index < props.done }} />}
      </Index>
    </span>
  );
}
