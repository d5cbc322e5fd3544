import { useState } from 'react';
import { OperatorChoice } from './OperatorChoice';
import { PlanChoice } from './PlanChoice';

/** Asks for the patient's health plan. If it is not listed, asks for the insurer. */
export function HealthInsurance() {
  const [isListed, setIsListed] = useState(true);
  return isListed ? <PlanChoice onNotFound={() => setIsListed(false)} /> : <OperatorChoice />;
}
