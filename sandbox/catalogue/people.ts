import { prose } from './prose';

/** The authors who have a page of their own in the shop, with their lives. */
export const lives: Record<string, string> = {
  'Jane Austen': prose`
    Jane Austen (1775–1817) was the seventh child of a country parson. She wrote at a small round table near the door, on sheets that
    could be hidden quickly, and published “By a Lady.” Six finished novels made her one of the most loved writers in any language. She
    earned about as much from them as a good cook.
  `,
  'Charlotte Brontë': prose`
    Charlotte Brontë (1816–1855) grew up in a parsonage on the edge of the Yorkshire moors, where she and her sisters filled tiny books
    with the history of countries that they had made up. She was a teacher, a governess and an unhappy student in Brussels. “Jane Eyre”
    came out under the name of Currer Bell, and half of London tried to guess who he was.
  `,
  'Emily Brontë': prose`
    Emily Brontë (1818–1848) liked animals, long walks and being left alone. She baked the family’s bread with a German grammar propped up
    in front of her. “Wuthering Heights” is her only novel. The first reviewers were shocked; she kept the clippings in her desk.
  `,
  'Louisa May Alcott': prose`
    Louisa May Alcott (1832–1888) supported her family from the age of fifteen, as a seamstress, a servant, a nurse in the Civil War and
    the author of lurid thrillers under another name. “Little Women” made her rich in a few months. She paid all her father’s debts and
    ran every morning until she was told that it wasn’t proper.
  `,
  'Charles Dickens': prose`
    Charles Dickens (1812–1870) was twelve when his father went to debtors’ prison and he to a factory, where he pasted labels on pots of
    boot polish. He never got over it, and never stopped using it. He wrote in installments, walked twenty miles a night through London
    and read his books aloud until his doctors forbade it.
  `,
  'F. Scott Fitzgerald': prose`
    F. Scott Fitzgerald (1896–1940) came from St. Paul, Minnesota, became famous at twenty-three and married a week later. He gave the
    Jazz Age its name and its hangover. “The Great Gatsby” sold badly. When he died, copies of the second printing were still in the
    warehouse.
  `,
  'Virginia Woolf': prose`
    Virginia Woolf (1882–1941) never went to school; she had her father’s library. With her husband she set type at the dining table and
    founded a publishing house to have something to do with her hands. In ten years she wrote five books that changed what a novel can do
    with an ordinary day.
  `,
  'E. M. Forster': prose`
    E. M. Forster (1879–1970) wrote five novels before he was forty-five and then, to everybody’s surprise, stopped. He lived for another
    forty-six years, mostly in rooms at a Cambridge college, spoke on the radio, answered letters, and remained the best-mannered enemy
    of bullies in England.
  `,
  'Fyodor Dostoevsky': prose`
    Fyodor Dostoevsky (1821–1881) had been led out to be shot when a messenger arrived with a pardon. He spent four years in a prison camp
    in Siberia, gambled away nearly everything that he earned afterwards, and dictated one novel in twenty-six days to pay a debt. He
    married the stenographer.
  `,
  'Oscar Wilde': prose`
    Oscar Wilde (1854–1900) of Dublin said that he put his genius into his life and only his talent into his works. His comedies filled
    two London theaters at once when he was sent to prison for loving a man. He died in Paris, at war, he said, with the wallpaper.
  `,
  'Miguel de Cervantes': prose`
    Miguel de Cervantes (1547–1616) lost the use of his left hand in a sea battle, was captured by pirates and tried to escape four times.
    Back in Spain he collected taxes, which led him to jail, where he thought of a gentleman who reads too much. He was fifty-seven when
    the book came out.
  `,
  'Franz Kafka': prose`
    Franz Kafka (1883–1924) worked for an insurance institute in Prague, where he was good at preventing accidents, and wrote at night. He
    published little and asked his best friend to burn the rest. His best friend had told him that he wouldn’t.
  `,
  'Arthur Conan Doyle': prose`
    Arthur Conan Doyle (1859–1930) was a young doctor with an empty waiting room when he remembered a professor who could tell a patient’s
    trade from his thumbs. He wrote sixty cases for Sherlock Holmes, pushed him down a waterfall to have time for better things, and
    brought him back because the public wore black.
  `,
  'Agatha Christie': prose`
    Agatha Christie (1890–1976) learned about poisons in a hospital dispensary during the First World War. She wrote sixty-six detective
    novels, on any steady table that she could find, plotted in the bath with an apple, and once disappeared for eleven days without ever
    explaining it.
  `,
  'Wilkie Collins': prose`
    Wilkie Collins (1824–1889) was small, bearded and fond of loud shirts. He kept two households and married in neither. With “The Woman
    in White” he had London dancing to waltzes named after his book; with “The Moonstone” he set the rules that detectives still follow.
  `,
  'Herman Melville': prose`
    Herman Melville (1819–1891) went whaling at twenty-one, deserted in the Pacific and came home with stories that made him famous. Then
    he wrote “Moby-Dick,” and fame left. He worked as a customs inspector on the New York docks for nineteen years, and one obituary got
    his name wrong.
  `,
  'Robert Louis Stevenson': prose`
    Robert Louis Stevenson (1850–1894) was ill all his life and never sat still. He crossed France with a donkey and America in an
    emigrants’ train, and settled in Samoa, where people called him Tusitala, the teller of tales. They cut a road through the forest to
    carry him to the top of his mountain.
  `,
  'Jules Verne': prose`
    Jules Verne (1828–1905) was to become a lawyer and went to the library instead. He sent his readers around the moon, to the center of
    the earth and under the ice, from a desk in Amiens with a view of the railroad. His submarine had electric light before his house did.
  `,
  'H. G. Wells': prose`
    H. G. Wells (1866–1946) broke his leg at seven, was given books to keep him quiet, and never was again. The draper’s apprentice became
    a science teacher, and the teacher invented time machines, invisible men and Martians, all within four years.
  `,
  'Mary Shelley': prose`
    Mary Shelley (1797–1851) learned to read from the letters on her mother’s grave. She was eighteen when she began “Frankenstein” and had
    already lost a child. Widowed at twenty-four, she lived by her pen, edited her husband’s poems and sent her son to a good school.
  `,
  'Bram Stoker': prose`
    Bram Stoker (1847–1912) couldn’t walk until he was seven; later he was an athlete. For twenty-seven years he managed a theater in
    London and the vain, brilliant actor who owned it. At night he read up on Transylvania, where he never set foot.
  `,
  'Alexandre Dumas': prose`
    Alexandre Dumas (1802–1870) was the grandson of an enslaved woman from Saint-Domingue and the son of a general. He wrote some three
    hundred volumes, with helpers and without commas, built a castle named after his hero, and cooked for anybody who came by. His last
    book was a dictionary of food.
  `,
  'Jack London': prose`
    Jack London (1876–1916) had been an oyster pirate, a sailor, a tramp and a gold digger before he was twenty-two. From the Klondike he
    brought home four dollars and fifty cents, scurvy, and everything he ever needed to write about. He set himself a thousand words a
    day.
  `,
  'L. Frank Baum': prose`
    L. Frank Baum (1856–1919) sold axle grease, raised chickens and ran a store on the prairie, all without success. In the evenings he
    told stories to his four boys and their friends. One child asked where it all happened. He looked, it is said, at the filing cabinet:
    A–N, O–Z.
  `,
  'Lewis Carroll': prose`
    Lewis Carroll (1832–1898) was Charles Dodgson, who taught mathematics at Oxford, stammered among grown-ups and wrote 98,721 letters,
    which we know because he numbered them. He began the story of Alice in a rowing boat on a July afternoon, without any idea what would
    happen once he had sent her down the hole.
  `,
  'Frances Hodgson Burnett': prose`
    Frances Hodgson Burnett (1849–1924) moved from Manchester to a log house in Tennessee at fifteen and picked wild grapes to buy paper
    and stamps. She crossed the Atlantic thirty-three times. In Kent she rented a house with a walled garden, cleared the brambles, and
    made friends with a robin.
  `,
  'Kenneth Grahame': prose`
    Kenneth Grahame (1859–1932) was secretary of the Bank of England, where a stranger once shot at him three times and missed. He
    preferred rivers. The adventures of Mr. Toad began as bedtime stories, and went on in letters when his son was at the seaside.
  `,
  'Beatrix Potter': prose`
    Beatrix Potter (1866–1943) drew mushrooms so exactly that botanists still use her pictures. After six publishers had refused Peter
    Rabbit, she printed him herself. With the money she bought farms in the Lake District, bred prize sheep, and left four thousand acres
    to everybody.
  `,
  'J. M. Barrie': prose`
    J. M. Barrie (1860–1937) was barely five feet tall and the ninth of ten children. He met the boys for whom he invented Neverland in
    Kensington Gardens, over a St. Bernard. He left all that “Peter Pan” will ever earn to a children’s hospital in London.
  `,
  'L. M. Montgomery': prose`
    L. M. Montgomery (1874–1942) grew up with her grandparents on Prince Edward Island and gave names to the trees. “Anne of Green Gables”
    was refused five times and went into a hatbox. Two years later she looked for something else in there.
  `,
  'Marcus Aurelius': prose`
    Marcus Aurelius (121–180) was emperor of Rome for nineteen years and would rather have read. He had fourteen children, a plague, a war
    on the Danube and a weak stomach. He never gave his notes a title; somebody, we don’t know who, saved them.
  `,
  'Sun Tzu': prose`
    Sun Tzu may have been a general in the state of Wu around 500 B.C., or several people, or a good idea. In 1972 builders in Shandong
    opened a tomb and found his thirteen chapters on strips of bamboo, two thousand years old and in excellent order.
  `,
  'Henry David Thoreau': prose`
    Henry David Thoreau (1817–1862) of Concord, Massachusetts, improved his father’s pencils, surveyed his neighbors’ woods and spent a
    night in jail rather than pay for a war. He walked four hours a day and thought that a writer who has no time to stand up and live
    shouldn’t sit down to write.
  `,
  'Charles Darwin': prose`
    Charles Darwin (1809–1882) was a poor student with a good beetle collection when a captain asked for company on a voyage. He was
    seasick for five years. At home he studied worms, pigeons, orchids and his own children, played two games of backgammon every evening,
    and kept the score of all of them.
  `,
  'Walt Whitman': prose`
    Walt Whitman (1819–1892) was a printer, a carpenter and an editor who liked to ride up and down Broadway beside the bus drivers. In the
    Civil War he sat with tens of thousands of wounded soldiers, brought them oranges and wrote their letters home.
  `,
  'W. E. B. Du Bois': prose`
    W. E. B. Du Bois (1868–1963) of Great Barrington, Massachusetts, was the first African American to earn a doctorate at Harvard. He was
    a sociologist, a historian, a novelist and for twenty-four years the editor of “The Crisis.” He died in Ghana, at ninety-five, on the
    eve of the March on Washington.
  `,
  'Fannie Merritt Farmer': prose`
    Fannie Merritt Farmer (1857–1915) fell ill at sixteen and was told that she would never walk again. She walked, with a limp, into the
    Boston Cooking School, graduated at thirty-one and ran it five years later. When she gave lectures, newspapers printed every recipe.
  `,
};
