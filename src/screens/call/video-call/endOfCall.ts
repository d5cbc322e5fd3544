import { hasCallEnded } from '@/core/api/videoCalls';
import { leaveCall } from '@/flows/admission/leaveCall';
import type { CallRouteParams } from '@/flows/admission/types';
import { currentAppState } from '@/platform/appState';
import { bringToFront } from '@/platform/wakeUp';

/** How long (ms) both sides can still talk after the end, to say goodbye. */
const farewellTime = 2500;

export type EndOfCall = {
  end(): void;
  /** Asks the server whether the call is over, and ends it in this case. */
  checkServer(): Promise<void>;
  /** Cancels the change to the rating. The patient has left the call, and may already be in the next one. */
  cancelRating(): void;
};

/** Ends a call only once, even if its end is reported several times. */
export function endOfCall(params: CallRouteParams): EndOfCall {
  let isOver = false;
  let farewell: ReturnType<typeof setTimeout>;

  function end() {
    if (isOver) return;
    isOver = true;
    // If the app cannot come to the front, the patient sees the rating when they return.
    if (currentAppState() === 'background') bringToFront().catch(() => {});
    farewell = setTimeout(() => leaveCall(params), farewellTime);
  }

  return {
    end,
    async checkServer() {
      if (!isOver && params.id_chamada && (await hasCallEnded(params.id_chamada))) end();
    },
    cancelRating() {
      isOver = true;
      clearTimeout(farewell);
    },
  };
}
