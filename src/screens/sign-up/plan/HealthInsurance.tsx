import { useState } from 'react';
import { OperatorChoice } from './OperatorChoice';
import { PlanChoice } from './PlanChoice';

/** Under which plan she creates her account. */
export function HealthInsurance() {
  const [isListed, setIsListed] = useState(true);
  return isListed ? <PlanChoice onNotFound={() => setIsListed(false)} /> : <OperatorChoice />;
}
