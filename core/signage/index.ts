export * from "./board-plan.ts";
export * from "./media-files.ts";
export { type PickupQueue, pickupQueue, type ReadyBoardEntry } from "./pickup-queue.ts";
export * from "./ready-board.ts";
export { readyBoardStages } from "./ready-board-settings.ts";
export { hasPickupBoard, pickSignageScreen, pickupLayout } from "./screen-layout.ts";
