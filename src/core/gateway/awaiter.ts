/**
 * Who waits for a reply of the gateway, the most urgent first: the customer, who has pressed something or looks at an empty
 * page; a page whose most important part stands already; the frame around all pages, which says how full the cart is and who
 * is a member; the home page, which stands as it was last, or one below another page; or nobody, because it fills the
 * background. Whoever has closed the page for which they asked is gone, and the call is dropped. One within a turn that was
 * taken for several (`inOneTurn`) goes out at once.
 */
export type Awaiter = 'customer' | 'page' | 'frame' | 'home' | 'nobody' | 'gone' | 'turn';
