/*
 * Holds the wording that LexileSheet displays, built once when the module loads. The site's name
 * comes from the deployment's configuration and is used twice, inside a paragraph here and as the
 * text that LexileSheet looks for, so the link keeps working when the name changes. It must be
 * declared before the paragraphs that insert it.
 */
import { deployment } from '#/core/config/config';

/** Where the makers of the measure explain it; ends the paragraph that sends readers there. */
export const lexileSite = deployment.readingMeasureSiteName;

/**
 * Drawn by LexileSheet in front of each code; the codes themselves carry no bullet.
 */
export const blackDot = '•';

/**
 * Each paragraph also serves as a React key, so no two may be alike. The second is the one that
 * LexileSheet turns into a link, and it must name the site no more than once.
 */
export const lexileMeasure = {
  title: 'What is a Lexile measure?',
  paragraphs: [
    'A grade level says little about how well a child reads. A Lexile® measure, such as 850L, does: it stands for a reader’s ability as well as for the difficulty of a text. With both at hand, teachers, librarians, parents and children find books that are a challenge but no torment. Children get their measure from a test of reading comprehension, and many state and classroom tests report it. A book gets its measure from how rare its words and how long its sentences are, and we show it among the product details. The higher the measure, the harder the text.',
    `Your school district or your state’s department of education can tell you whether schools near you work with Lexile measures. To learn more, visit ${lexileSite}.`,
    'Please note: A Lexile measure tells how difficult a text is, and nothing else. It says nothing about the subject, the quality of the book, the age it is right for, or what your child likes. We encourage parents to look into everything that their children are going to read.',
  ],
};

/**
 * Has the same shape as lexileMeasure, because LexileSheet draws both in one loop.
 */
export const lexileCode = {
  title: 'What is a Lexile Code?',
  paragraphs: [
    'Sometimes a number isn’t enough to bring a reader and a book together. Some books therefore have two letters before their measure, which tell more about the readers they are made for, about how hard they are to read, and about how they are commonly used.',
  ],
};

/**
 * Has `codes` in place of `paragraphs`, since the entries become a bulleted list. They aren't
 * searched for the site's name, so a mention of it here would stay plain text.
 */
export const lexileCodes = {
  title: 'Guide to Lexile Codes',
  codes: [
    'AD (Adult Directed): Better read aloud to a child than read alone the first time. Many picture books have this code.',
    'BR (Beginning Reading): A measure of 0L or less, for children who are starting to read. The code stands alone, without a zero or a negative number.',
    'GN (Graphic Novel): A graphic novel or a comic book.',
    'HL (High-Low): A measure far below what readers of the intended age can do. The content is meant for them, but written more simply for those who struggle.',
    'IG (Illustrated Guide): Made of pieces that can be read on their own, like an encyclopedia or a glossary.',
    'NC (Non-Conforming): A measure well above what is usual for the intended readers. Good for children who read better than others of their age.',
    'NP (Non-Prose): More than half of the text is no ordinary prose, but poems, plays, songs or recipes. Such books get no measure.',
  ],
};
