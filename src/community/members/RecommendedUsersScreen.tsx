import { useSelector } from 'react-redux';
import { bookForAnswerSelector } from '#/catalog/selectors';
import { storeBackDoor } from '#/core/store/backDoor';
import type { RootState } from '#/core/store/rootState';
import { Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { MembersList } from '../MembersList';
import { authorNames } from '../records/book';
import type { Id } from '../records/ids';
import { usePages } from '../usePages';
import { fetchMemberForAnswerAction, membersForAnswerSelector } from './agreeingMembers';
import { HeaderWithBook } from './HeaderWithBook';

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.COMMUNITY__RECOMMENDED_USER]: { answerId: Id /** What was asked. */; title?: string };
  }
}

/** Who agrees that a book answers a question. */
export function RecommendedUsersScreen() {
  const { answerId } = useParams(Routes.COMMUNITY__RECOMMENDED_USER);
  const book = useSelector((state: RootState) => bookForAnswerSelector(state, { answerId }));
  const members = useSelector((state: RootState) => membersForAnswerSelector(state, { answerId }));
  const pages = usePages(String(answerId), {
    first: () => storeBackDoor.dispatch(fetchMemberForAnswerAction(answerId)),
    what: 'readers',
    nothing: { title: 'Nobody has agreed yet', description: 'Readers who would recommend this book too show up here.' },
  });
  return (
    <ScreenContainer>
      <MembersList
        {...pages}
        header={
          book ? (
            <HeaderWithBook
              book={book}
              desc={`See who thinks ${book.name} by ${authorNames(book)} is a great response.`}
              title="Recommended"
            />
          ) : undefined
        }
        memberIds={members.flatMap(({ uid }) => uid ?? [])}
      />
    </ScreenContainer>
  );
}
