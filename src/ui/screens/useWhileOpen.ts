import { useContext, useEffect, useState } from 'react';
import { createPageCalls } from '#/core/gateway/pageCalls';
import { IsInFront } from './isInFront';

/** What a page hands to its calls of the gateway, so that they hold up nothing once the customer has left it. */
export function useWhileOpen() {
  const isInFront = useContext(IsInFront);
  const [{ whileOpen, stand }] = useState(createPageCalls);
  useEffect(() => stand(isInFront ? 'inFront' : 'covered'), [isInFront, stand]);
  useEffect(() => () => stand('closed'), [stand]);
  return whileOpen;
}
