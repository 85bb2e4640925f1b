import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useCustomer } from '#/customer/customer';
import { Params, Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { currentPosition } from '#/platform/location';
import { fetchNearestStoreId } from '#/stores/pickupService';
import { useStoresContext } from '#/stores/StoresContext';
import { useLoaded } from '#/ui/screens/useLoaded';

/**
 * The store that the screen was opened for, else the customer's own, else the nearest. Only when the customer themselves
 * chooses another one of their own elsewhere, the screen shows that from then on.
 */
export function useShownStore() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { store_id: wantedId } = useParams(Routes.STORE_DETAILS);
  const accountStoreId = useCustomer(({ atgProfile }) => atgProfile?.favoriteStoreId);
  const chosenId = useStoresContext(({ chosenStoreId }) => chosenStoreId);
  const ownId = useStoresContext(({ favoriteStore }) => favoriteStore?.id) || accountStoreId;
  const knownId = wantedId || ownId;
  const nearest = useLoaded(knownId ? 'known' : 'nearest', async (which) => (which === 'nearest' ? nearestId() : null));

  const followCustomer = useEffectEvent(() => {
    if (isFocused || !chosenId) return;
    navigation.setParams({ [Params.STORE_ID]: undefined, [Params.STORE_NAME]: undefined } as never);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each choice counts once
  useEffect(() => followCustomer(), [chosenId]);

  // The customer may have let the app know their position meanwhile.
  const lookAgain = useEffectEvent(() => {
    if (!knownId && nearest.data === null) nearest.retry();
  });
  useEffect(() => {
    if (isFocused) lookAgain();
  }, [isFocused]);

  return {
    storeId: knownId || nearest.data || '',
    /** Nobody has asked for this store, and there may be none near. */
    isGuess: !knownId && nearest.data !== undefined,
  };
}

async function nearestId() {
  const position = await currentPosition();
  return (position && (await fetchNearestStoreId(position))) ?? null;
}
