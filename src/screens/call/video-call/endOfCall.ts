import { hasCallEnded } from '@/core/api/videoCalls';
import { leaveCall } from '@/flows/admission/leaveCall';
import type { CallRouteParams } from '@/flows/admission/types';
import { currentAppState } from '@/platform/appState';
import { bringToFront } from '@/platform/wakeUp';

/** Time for a last word on both sides. */
const farewellTime = 2500;

export type EndOfCall = {
  end(): void;
  /** Ends the call if the server knows that it is over. */
  ask(): Promise<void>;
  /** Whoever is elsewhere already, perhaps in her next call, is not led to the rating. */
  forget(): void;
};

/** Ends a call once, whoever tells of it first. */
export function endOfCall(params: CallRouteParams): EndOfCall {
  let isOver = false;
  let farewell: ReturnType<typeof setTimeout>;

  function end() {
    if (isOver) return;
    isOver = true;
    if (currentAppState() === 'background') bringToFront().catch(() => {});
    farewell = setTimeout(() => leaveCall(params), farewellTime);
  }

  return {
    end,
    async ask() {
      if (!isOver && params.id_chamada && (await hasCallEnded(params.id_chamada))) end();
    },
    forget: () => clearTimeout(farewell),
  };
}
