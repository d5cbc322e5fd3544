import { forPatient } from '../loading/forPatient';
import { inOrder } from '../loading/inOrder';

/**
 * Sends a change of the patient's data on file, such as the phone number or the address. Every form that writes this
 * record has to use it: the changes are sent one after the other, so that the newest one stays.
 */
export const changeRecord = <Answer>(save: (token: string) => Promise<Answer>) =>
  forPatient((token) => inOrder('patientRecord', () => save(token)));
