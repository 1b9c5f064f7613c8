/*
 * Runs the entries of RECORDS as tests. Each record is first opened and saved whole, and that
 * outcome is the measure for the same record with one field left out.
 */
import { RECORDS } from './records';
import { faultsOf, fieldsIn, tryRecord } from './try-record';

/** `npm run gaps` tries every field of every record, or of those whose names hold its word. */
const asked = process.env['GAPS'];

describe('a record with a gap can be completed, and takes nothing from elsewhere:', () => {
  // An empty GAPS is still set, and every name holds an empty word, so it selects all records.
  RECORDS.filter(({ name, gaps }) => (asked === undefined ? gaps.length : name.includes(asked)))
    .forEach((kind) => it(kind.name, async () => {
      const whole = await tryRecord(kind);
      // Without a clean save of the whole record, the comparisons below would have nothing to go
      // by.
      expect([whole.faults, Object.keys(whole.sent).length > 0]).toEqual([[], true]);
      // A field that held a list is tried twice: pincode gives "pincode" and "pincode single".
      const all = [...fieldsIn(whole.replies)].filter(([field]) => !kind.keys.includes(field))
        .flatMap(([field, isList]) => [field, ...(isList ? [`${field} single`] : [])]);
      const faults: string[] = [];
      for (const gap of asked === undefined ? kind.gaps : all) {
        faults.push(...await faultsOf(kind, gap, whole));
      }
      // Faults are gathered over all gaps, so one failure doesn't hide the next.
      expect(faults).toEqual([]);
    }));
});
