/** A picture of one colour, given in hexadecimal: a GIF of one dot, as Base64. */
export function picture(colour: string): string {
  return Buffer.from(`47494638396101000100800000${colour}ffffff2c00000000010001000002024401003b`, 'hex')
    .toString('base64');
}
