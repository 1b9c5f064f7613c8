/*
 * Maps the id of a module to the name of its picture and makes sure that the pictures are
 * registered.
 */
import { addIcons } from 'ionicons';
import {
  briefcase, business, calendar, cash, chatbubbles, construct, document, flame, heart, home, newspaper, storefront,
  water,
} from 'ionicons/icons';

/** The pictures of the modules, by their id in the local database. */
const MODULE_ICONS: Record<number, string> = {
  1: 'home', 2: 'chatbubbles', 3: 'heart', 4: 'storefront', 5: 'briefcase', 6: 'flame', 7: 'water', 8: 'calendar',
  9: 'business', 10: 'construct', 11: 'cash', 12: 'document', 13: 'newspaper',
};

export function moduleIcon(moduleId: unknown): string {
  addIcons({ briefcase, business, calendar, cash, chatbubbles, construct, document, flame, heart, home, newspaper,
    storefront, water });
  // The text "7" gives "water" just as 7 does; an unknown or missing id gives "document".
  return MODULE_ICONS[Number(moduleId)] ?? 'document';
}
