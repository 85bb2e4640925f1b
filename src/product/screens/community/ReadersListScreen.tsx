import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { MembersList } from '#/community/MembersList';
import { fetchMembersAction } from '#/community/members';
import { fetchMemberApiRequestSelector } from '#/community/selectors';
import { emptyList } from '#/core/fallbacks';
import type { storeBackDoor } from '#/core/store/backDoor';
import { RequestStatus } from '#/core/store/requestStatus';
import { nodeJsApiRequest } from '#/customer/profileBackend';
import { Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { useLoaded } from '#/ui/screens/useLoaded';
import { HeaderBodyText } from '#/ui/sections/HeaderBodyText';
import { theme } from '#/ui/theme/theme';

const PAGE_SIZE = 20;

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.PDP__READERS_LIST]: { work_id: string };
  }
}

/** Who of the reading community is reading a work. */
export function ReadersListScreen() {
  const { work_id: workId } = useParams(Routes.PDP__READERS_LIST);
  const readerIds = useLoaded(workId, fetchReaderIds).data ?? emptyList;
  const isFetching = useSelector(fetchMemberApiRequestSelector) === RequestStatus.FETCHING;
  const dispatch = useDispatch<typeof storeBackDoor.dispatch>();
  /** How many pages have been asked for. */
  const [page, setPage] = useState(0);

  function loadNextPage() {
    const start = page * PAGE_SIZE;
    if (isFetching || start >= readerIds.length) return;
    dispatch(fetchMembersAction(readerIds.slice(start, start + PAGE_SIZE)));
    setPage(page + 1);
  }

  const goOn = useEffectEvent(loadNextPage);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page follows as soon as the one before it is there
  useEffect(() => goOn(), [page, isFetching, readerIds.length]);

  return (
    <ScreenContainer>
      <HeaderBodyText header="Currently Reading" style={styles.header} />
      <MembersList
        fetching={isFetching}
        memberIds={readerIds.slice(0, (page + 1) * PAGE_SIZE)}
        onEndReached={loadNextPage}
      />
    </ScreenContainer>
  );
}

const getCurrentlyReadingUsersFromWorkId = ({ workId }: { workId: string | number }) =>
  nodeJsApiRequest<{ yarnixUserIds?: string[] }>({
    method: 'GET',
    endpoint: '/v1/books/currentlyReading',
    params: { workId },
  });

async function fetchReaderIds(workId: string): Promise<readonly string[] | null> {
  const { ok, data } = await getCurrentlyReadingUsersFromWorkId({ workId });
  return (ok && data?.yarnixUserIds) || null;
}

const styles = StyleSheet.create({ header: { margin: theme.spacing(2) } });
