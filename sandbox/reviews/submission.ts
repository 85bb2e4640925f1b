/*
 * Describes the review form and checks what comes back from it. The service sends the fields with
 * each answer and calls the check only for a real submission. An empty list of refusals means that
 * the review is accepted.
 */
import { products } from '../catalogue/products';
import { readerTypes } from './review';

/** What the form sends, everything as text. */
export type Submission = {
  ProductId?: string;
  Action?: string;
  Rating?: string;
  Title?: string;
  ReviewText?: string;
  usernickname?: string;
  useremail?: string;
  /**
   * Text like the rest: only exactly "true" counts as agreement.
   */
  agreedtotermsandconditions?: string;
};

const TAGS = [
  'Page-Turner',
  'Beautifully Written',
  'Made Me Laugh',
  'Made Me Cry',
  'Great for Book Clubs',
  'Slow Burn',
];

/**
 * Counted after trimming, so spaces at either end don't help.
 */
const SHORTEST_REVIEW = 50;

/** The form that a review of a product is written on. Only books can be tagged. */
export function formFields(ean = '') {
  // An unknown product has no type and so gets no tags, only the reader question.
  const tags = products[ean]?.skuType === 'book' ? TAGS : [];
  return {
    ...Object.fromEntries(
      tags.map((Label) => {
        // Everything but letters, digits and underscores goes: "Page-Turner" becomes
        // tagid_BookTags_PageTurner.
        const Id = `tagid_BookTags_${Label.replace(/\W/g, '')}`;
        return [Id, { Id, Label, Type: 'BooleanInput' }];
      }),
    ),
    contextdatavalue_ReaderType: {
      Id: 'contextdatavalue_ReaderType',
      Type: 'SelectInput',
      Options: ['', ...readerTypes].map((type) => ({ Label: type, Value: type.replaceAll(' ', ''), Selected: false })),
    },
  };
}

/** What is wrong with a review, each message under the name of its field on the form. */
export function refusalsOf(review: Submission) {
  // The defaults matter: a pattern tests undefined as the word "undefined", which would pass as a
  // username of nine letters. Rating needs none, because a missing one becomes NaN and fails the
  // comparison.
  const { Rating, Title = '', ReviewText = '', usernickname = '', useremail = '' } = review;
  // All rules are worked out at once, so the customer sees every problem together. The names are
  // those of the fields on the form, which differ from the keys of the submission: useremail is
  // reported under the authentication field.
  const rules: [field: string, isFulfilled: boolean, message: string][] = [
    ['rating', Number(Rating) >= 1, 'Please choose a rating.'],
    ['title', Title.trim() !== '', 'Please give your review a title.'],
    [
      'reviewText',
      ReviewText.trim().length >= SHORTEST_REVIEW,
      `Your review must have at least ${SHORTEST_REVIEW} characters.`,
    ],
    ['usernickname', /^\w{4,25}$/.test(usernickname), 'Usernames have 4 to 25 letters and digits, and no spaces.'],
    [
      'hostedauthentication_authenticationemail',
      /^\S+@\S+\.\w{2,}$/.test(useremail),
      'Please enter a valid email address.',
    ],
    [
      'agreedtotermsandconditions',
      review.agreedtotermsandconditions === 'true',
      'You must agree to the Terms & Conditions.',
    ],
  ];
  return rules
    .filter(([, isFulfilled]) => !isFulfilled)
    .map(([Field, , Message]) => ({ Field, Message, Code: 'ERROR_FORM' }));
}
