const first = Number(process.env.EXPO_PUBLIC_SANDBOX_PORT ?? 4100);

/** Each host has a port of its own, because the app tells the services, the site and the pictures apart by host. */
export const ports = { services: first, site: first + 1, content: first + 2, pictures: first + 3 };
