/** A page has no hand in the browser's cookies for other sites, and the app's requests carry none of them. */
export async function clearWebCookies() {}

export async function clearNetworkCookies() {}
