import { hasCallEnded } from '@/core/api/videoCalls';
import { currentAppState } from '@/platform/appState';
import { bringToFront } from '@/platform/wakeUp';

/** How long (ms) both sides can still talk after the end, to say goodbye. */
const farewellTime = 2500;

export type EndOfCall = {
  end(): void;
  /** Asks the server whether the call is over, and ends it in this case. */
  checkServer(): Promise<void>;
  /** Ignores all later answers, because the patient has left the call and may already be in the next one. */
  cancel(): void;
};

/** Ends a call only once, even if its end is reported several times. `leave` closes its screen. */
export function endOfCall(callId: string | undefined, leave: () => void): EndOfCall {
  let isOver = false;
  let farewell: ReturnType<typeof setTimeout>;

  function end() {
    if (isOver) return;
    isOver = true;
    // If the app cannot come to the front, the patient sees the rating when they return.
    if (currentAppState() === 'background') bringToFront().catch(() => {});
    farewell = setTimeout(leave, farewellTime);
  }

  return {
    end,
    async checkServer() {
      if (!isOver && callId && (await hasCallEnded(callId))) end();
    },
    cancel() {
      isOver = true;
      clearTimeout(farewell);
    },
  };
}
