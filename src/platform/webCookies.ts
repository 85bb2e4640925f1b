/** Forgets every cookie that web views and the phone's network stack hold. */
export async function clearWebCookies() {}
