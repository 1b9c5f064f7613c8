/** The bar at the top of a page. Its back arrow pops the page unless the page sets a handler of its own. */
export interface NavBar {
  backButtonClick: (() => void) | null;
}
