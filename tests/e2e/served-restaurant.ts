// The whole demo restaurant behind the built app, on free ports. Its agent and head office share the page's
// origin, so a plain path is all that a screen needs.
import { happen } from "../../demo/command/happenings.ts";
import { openRestaurant, type RestaurantOptions } from "../../demo/restaurant.ts";
import { type AppOptions, serveBuiltApp, testOfficeKey } from "./built-app.ts";

export type ServedRestaurant = Awaited<ReturnType<typeof serveRestaurant>>;

export async function serveRestaurant(options: RestaurantOptions & Omit<AppOptions, "answer"> = {}) {
  const restaurant = await openRestaurant({ officeKey: testOfficeKey, ...options });
  const built = await serveBuiltApp({ ...options, answer: restaurant.http });
  built.server.on(
    "upgrade",
    (request, stream, head) => restaurant.upgrade(request, stream, head) || stream.destroy(),
  );
  return {
    ...restaurant,
    origin: built.origin,
    server: built.server,
    /** As if the line were typed into the terminal of `npm start`. */
    happen: (line: string) => happen(restaurant, line),
    close() {
      restaurant.close();
      built.stop();
    },
  };
}
