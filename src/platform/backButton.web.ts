/** How long the app may take to settle after a move, in milliseconds. */
const SETTLING_TIME = 60;

/** What lies over the screens, the uppermost last. */
const covers: (() => void)[] = [];
let screens = { steps: 0, goBack: () => {} };
const stepsBack = () => screens.steps + covers.length;

// For each step back that the app offers, the browser's history has an entry, which holds its number. When the app goes
// back by itself its entry stays, for a journey through the history would cut off a reload that has just begun.
const place = () => Number(history.state?.stepsBack ?? 0);
let lastPlace = place();
let clock: ReturnType<typeof setTimeout>;

function followSoon() {
  clearTimeout(clock);
  clock = setTimeout(() => {
    while (place() < stepsBack()) history.pushState({ stepsBack: place() + 1 }, '');
    lastPlace = place();
  }, SETTLING_TIME);
}

window.addEventListener('popstate', () => {
  const wanted = lastPlace - place();
  // The app has no way forward.
  if (wanted < 0) return history.go(wanted);
  lastPlace = place();
  // Entries may be left over: from the first screen, one press leaves the page all the same.
  if (wanted > stepsBack()) return history.go(-place() - 1);
  const ways = [...covers];
  for (let step = 0; step < wanted; step++) (ways.pop() ?? screens.goBack)();
  followSoon();
});

export const backButton = {
  cover(close: () => void) {
    covers.push(close);
    followSoon();
    return () => {
      covers.splice(covers.indexOf(close), 1);
    };
  },

  followScreens(steps: number, goBack: () => void) {
    screens = { steps, goBack };
    followSoon();
  },
};
