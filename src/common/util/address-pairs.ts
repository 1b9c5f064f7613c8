export type AddressPair = [name: string, value: unknown];

/** Pairs for the end of an address, in their order. Whatever stands in a name or value arrives as it was. */
export function addressPairs(pairs: AddressPair[]): string {
  return pairs.map((pair) => pair.map((part) => encodeURIComponent(String(part ?? ''))).join('=')).join('&');
}
