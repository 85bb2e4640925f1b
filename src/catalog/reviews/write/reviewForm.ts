import type { BookModel } from '#/catalog/bookModel';

/** A review as it is being written. The names are those under which the reviews service takes it. */
export type ReviewForm = {
  /** 0 until a star is pressed. */
  Rating: number;
  Title: string;
  ReviewText: string;
  IsRecommended: boolean;
  contextdatavalue_Spoilers_2: YesOrNo;
  contextdatavalue_ReaderType: string;
  usernickname: string;
  useremail: string;
  agreedtotermsandconditions: boolean;
};
type YesOrNo = 'Yes' | 'No';

export const emptyReview: ReviewForm = {
  Rating: 0,
  Title: '',
  ReviewText: '',
  IsRecommended: false,
  contextdatavalue_Spoilers_2: 'No',
  contextdatavalue_ReaderType: '',
  usernickname: '',
  useremail: '',
  agreedtotermsandconditions: false,
};

/** The names under which the service speaks of fields that it takes under others. */
export const reviewFieldIds = {
  Rating: 'rating',
  Title: 'title',
  ReviewText: 'reviewText',
  useremail: 'hostedauthentication_authenticationemail',
};

/** What is posted. The service asks twice for the answer about spoilers, and takes each tag as a field of its own. */
export const submissionOf = (ean: string, form: ReviewForm, tagIds: string[]) => ({
  ...form,
  ProductId: ean,
  Action: 'submit',
  contextdatavalue_Spoilers_1: form.contextdatavalue_Spoilers_2,
  ...Object.fromEntries(tagIds.map((id) => [id, true])),
});

const inWords = (isTrue: boolean) => (isTrue ? 'yes' : 'no');

/** What the analytics services learn of it. */
export const reviewEventOf = ({ ean, name, parentFormat }: BookModel, form: ReviewForm) => ({
  productFormat: parentFormat,
  productTitle: name,
  productId: ean,
  starRating: form.Rating,
  recommend: inWords(form.IsRecommended),
  containSpoilers: inWords(form.contextdatavalue_Spoilers_2 === 'Yes'),
  readerTypeDescription: form.contextdatavalue_ReaderType,
});
