// The one table of what rooms offer the frame and each other, and the only file here that names a room.
// A row loads a module that exports the offer under the row's name, when somebody first needs it:
//
//   TillScreen: () => import("../till/screen/till-screen.tsx"),
//
// A build without a room leaves its rows out. They are used through offers.tsx.
import type { Accessor, Component, ParentProps } from "solid-js";
import type { AgentLink, DerivedOrder, ParPrompt, StaffMember, UpsellSuggestion } from "#core";

type NoProps = Record<never, never>;

interface SheetProps {
  onClose: () => void;
}

/** A way to pay that takes the payment by itself, inside the pay dialog. */
interface PayPanelProps {
  orderId: string;
  /** The most that it should take now. */
  amount: () => number;
  onPaid: (amount: number, dueBefore: number) => void;
}

/**
 * Asks for a manager. The question takes the asking sheet's place, and that sheet does not come back:
 * `then` must carry all it needs. With `reasons`, the manager picks one.
 */
export type OnPin = (
  reason: string,
  then: (approver: string, reason?: string) => unknown,
  reasons?: readonly string[],
) => void;

interface AsksManager {
  onPin: OnPin;
}

/** The back office honours it for a while instead of asking again. */
export interface ApprovalStamp {
  name: string;
  at: number;
}

/** The properties of each view. */
export interface ViewProps {
  // Whole pages
  TillScreen: NoProps;
  KitchenDisplay: NoProps;
  MenuBoard: NoProps;
  CustomerDisplay: NoProps;
  AddDevice: Partial<SheetProps>;
  JoinStore: NoProps;
  WebTillGate: ParentProps;

  // The device: layers over every page, and its settings
  PairingOverlay: NoProps;
  RemoteView: NoProps;
  RemoteRestart: NoProps;
  UpdateBanner: NoProps;
  DesktopUpdateBanner: NoProps;
  UnlockedBanner: NoProps;
  DeviceMenu: NoProps;
  CustomerDisplaySection: NoProps;

  // Inside the till's order panel and pay dialog
  WalletPay: PayPanelProps;
  AccountCharge: PayPanelProps & AsksManager;
  CustomerStrip: AsksManager & { onHistory: () => void };
  ResidentCard: NoProps;
  VoucherPanel: PayPanelProps & AsksManager & { onDone?: () => void };

  // The till's further sheets and banners
  GiftVoucherSale: SheetProps;
  RefundDialog: SheetProps & { orderId: string; manager: string };
  CustomerAccounts: SheetProps;
  CustomerHistorySheet: SheetProps;
  ResidentPicker: SheetProps;
  MealBookingSheet: SheetProps;
  CateringSheet: SheetProps;
  CallBanner: NoProps;
  AggOffers: NoProps;
  AggArrivals: { onView: () => void };
  WebTillMore: NoProps;

  // Stock and cash
  BackOffice: SheetProps & { manager?: ApprovalStamp };
  WhatsOutSheet: SheetProps;
  MakeBatchForm: {
    run: (command: string, args: object, okText: string) => Promise<boolean>;
    done: () => void;
    preset?: { code: string; batches: number };
  };
  ParPromptList: {
    prompts: readonly ParPrompt[];
    onMake?: (prompt: ParPrompt) => void;
    onMove?: (prompt: ParPrompt) => void;
    compact?: boolean;
  };

  // Staff, the end of the day, and training
  ApproveMethods: {
    onApprove: (approver: { name: string }) => void;
    onError: (text: string) => void;
    gate: () => string | null;
  };
  SignInGate: {
    onClock: (person?: StaffMember) => void;
    needsClockIn: (person: StaffMember) => boolean;
    paused: boolean;
  };
  OperatorButton: NoProps;
  TimeClock: SheetProps & { person?: StaffMember };
  RosterSheet: SheetProps;
  CloseDaySheet: SheetProps & AsksManager & { onCashUp: () => void };
  ClosedDayFlash: NoProps;
  CorrectTenderSheet: SheetProps & { order: DerivedOrder; manager: string };
  TrainingButton: { onOpen?: () => void };
  TrainingEntry: NoProps;
  TrainingLayers: NoProps;
}

export interface Services {
  /** Waits until this browser is registered, then gives the link to the web till's own agent. */
  openWebTillLink: () => Promise<AgentLink>;
  /** Without an approver, the dialog asks for one itself. */
  openPrinters: (approver?: string) => void;
  /** Runs before any screen is drawn: every screen's commands and approvals depend on who is signed in. */
  startOperatorSession: () => void;
  startOtaUpdates: () => void;
  /** The below-par prompts that nobody has dismissed today. A reactive read. */
  activeParPrompts: (filter?: (prompt: ParPrompt) => boolean) => ParPrompt[];
  /** The suggestion was taken up some other way: it is not made again on the current order. */
  markUpsellDone: (suggestion: UpsellSuggestion) => void;
  /** What to suggest for the current order, given the id of the deal that its panel offers already. */
  upsellSuggestions: (dealOfferKey: Accessor<string | undefined>) => Accessor<readonly UpsellSuggestion[]>;
  /** Whether its line was added. */
  acceptUpsell: (suggestion: UpsellSuggestion) => Promise<boolean>;
  declineUpsell: (suggestion: UpsellSuggestion) => void;
}

type ViewRows = { [N in keyof ViewProps]?: () => Promise<Record<N, Component<ViewProps[N]>>> };
type ServiceRows = { [N in keyof Services]?: () => Promise<Record<N, Services[N]>> };

export const views: ViewRows = {
  DeviceMenu: () => import("../device/menu/device-menu.tsx"),
  MenuBoard: () => import("../kitchen/board/menu-board.tsx"),
  CustomerDisplay: () => import("../kitchen/customer-display/page.tsx"),
  CustomerDisplaySection: () => import("../kitchen/customer-display/section.tsx"),
  KitchenDisplay: () => import("../kitchen/display/kitchen-display.tsx"),
  TillScreen: () => import("../till/screen/till-screen.tsx"),
};

export const services: ServiceRows = {
  startOperatorSession: () => import("../staff/operator-session.ts"),
};
