/**
 * Holds the wording of the terms as three strings that are shown one right after the other: part
 * 1, the words of the link, part 2. Each carries its own spacing, since nothing is added between
 * them on screen. Part 1 is made of paragraphs divided by an empty line. A list is a single string
 * by the time it is joined, so it counts as one paragraph: paragraphs('a', list('b', 'c')) gives
 * a, an empty line, then • b and • c on lines of their own.
 */
const paragraphs = (...texts: string[]) => texts.join('\n\n');
/**
 * Divides its entries by one line break where paragraphs takes two, so the bullets stand close
 * together. There is no break before the first or after the last; those come from the paragraphs
 * around the list.
 */
const list = (...entries: string[]) => entries.map((entry) => `• ${entry}`).join('\n');

/** Ends in the middle of a sentence, which the link to the privacy policy completes. */
export const submitReviewTermsPart1 = paragraphs(
  'These Terms of Use govern your conduct associated with the Customer Ratings and Reviews and Questions and Answers service offered by Quillfield (the “CRR Service”).',
  'By submitting any content to Quillfield, you guarantee that:',
  list(
    'you are the sole author and owner of the intellectual property rights in the content;',
    'all “moral rights” that you may have in the content have been voluntarily waived by you;',
    'all content that you post is accurate;',
    'you are at least 13 years old;',
    'use of the content you supply does not violate these Terms of Use and will not cause injury to any person or entity.',
  ),
  'You further agree that you may not submit any content:',
  list(
    'that is known by you to be false, inaccurate or misleading;',
    'that infringes any third party’s copyright, patent, trademark, trade secret or other proprietary rights, or rights of publicity or privacy;',
    'that violates any law, statute, ordinance or regulation;',
    'that is, or may reasonably be considered to be, defamatory, libelous, hateful, racially or religiously biased or offensive, unlawfully threatening or unlawfully harassing to any individual, partnership or corporation;',
    'for which you were compensated or granted any consideration by any unapproved third party;',
    'that includes any information that references other websites, addresses, email addresses, contact information or phone numbers;',
    'that contains any computer viruses, worms or other potentially damaging computer programs or files.',
  ),
  'You agree to indemnify and hold Quillfield (and its officers, directors, agents, subsidiaries, joint ventures, employees and third-party service providers, including but not limited to Bazaarvoice, Inc.) harmless from all claims, demands and damages (actual and consequential) of every kind and nature, known and unknown, including reasonable attorneys’ fees, arising out of a breach of your representations and warranties set forth above, or your violation of any law or the rights of a third party.',
  'For any content that you submit, you grant Quillfield a perpetual, irrevocable, royalty-free, transferable right and license to use, copy, modify, delete in its entirety, adapt, publish, translate, create derivative works from, sell and distribute such content, and to incorporate it into any form, medium or technology throughout the world without compensation to you. Quillfield may share any personal information that you submit with its service providers in accordance with ',
);

/**
 * Shown as text, not opened as an address. Its full stop ends the sentence that part 1 leaves
 * open, and the space at the end of part 1 keeps the two apart.
 */
export const privacyPolicyHref = "Quillfield's Privacy Policy.";

/**
 * Starts with the empty line that paragraphs would have put there, as the link stands between the
 * parts and they are never joined by it. Without it the next paragraph would run on right after
 * the link.
 */
export const submitReviewTermsPart2 =
  '\n\nAll content that you submit may be used at Quillfield’s sole discretion. Quillfield reserves the right to change, condense, withhold publication of, remove or delete any content that it deems, in its sole discretion, to violate these Terms of Use. Quillfield does not guarantee that you will have any recourse to edit or delete any content you have submitted. Ratings and written comments are generally posted within two to four business days. However, Quillfield reserves the right to remove or to refuse to post any submission for any reason. You acknowledge that you, not Quillfield, are responsible for the contents of your submission. None of the content that you submit shall be subject to any obligation of confidence on the part of Quillfield, its agents, subsidiaries, affiliates, partners or third-party service providers and their respective directors, officers and employees.';
