/** How long the app may take to settle after a move, in milliseconds. */
const SETTLING_TIME = 60;
/** How long a browser may take to go back in its history. */
const TRAVEL_TIME = 300;

/** What lies over the screens, the uppermost last. */
const covers: (() => void)[] = [];
let screens = { steps: 0, goBack: () => {} };

// Each step back that the app offers has an entry of its own in the browser's history, which holds its number. So the
// button takes them one by one, and leaves the page from the first screen.
const place = () => Number(history.state?.stepsBack ?? 0);
let lastPlace = place();
let isTravelling = false;
let clock: ReturnType<typeof setTimeout>;

function followSoon(delay = SETTLING_TIME) {
  clearTimeout(clock);
  clock = setTimeout(follow, delay);
}

/** Brings the browser's history to where the app is. */
function follow() {
  isTravelling = false;
  const steps = screens.steps + covers.length;
  if (steps < place()) {
    isTravelling = true;
    history.go(steps - place());
    // A page in a frame may have entries between ours: then that wasn't far enough.
    return followSoon(TRAVEL_TIME);
  }
  while (place() < steps) history.pushState({ stepsBack: place() + 1 }, '');
  lastPlace = place();
}

window.addEventListener('popstate', () => {
  const steps = isTravelling ? 0 : lastPlace - place();
  const ways = [...covers];
  lastPlace = place();
  for (let step = 0; step < steps; step++) (ways.pop() ?? screens.goBack)();
  followSoon();
});

export const backButton = {
  cover(close: () => void) {
    covers.push(close);
    followSoon();
    return () => {
      covers.splice(covers.indexOf(close), 1);
      followSoon();
    };
  },

  followScreens(steps: number, goBack: () => void) {
    screens = { steps, goBack };
    followSoon();
  },
};
