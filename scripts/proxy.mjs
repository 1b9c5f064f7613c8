/** What `ng serve` hands on to the stand-in; see dev.mjs. */
export default { '/KELMORA': { target: process.env.STAND_IN }, '/tovira': { target: process.env.STAND_IN } };
