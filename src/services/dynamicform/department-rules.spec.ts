/*
 * Compares the hook names written in the department rows with the rule objects that the finder
 * gives for each module, so that a misspelt name fails here and not in an open form.
 */
import { TestBed } from '@angular/core/testing';
import { DEPARTMENTS } from '../../config/db/dbscript';
import { openForm } from '../../testing/open-form';
import { DepartmentRuleFinder, hookOf } from './department-rules';

/** What stands behind these notes. */
const named = (lines = '', notes: RegExp) => Array.from(lines.matchAll(notes), ([, names]) => names.split(';')).flat();

it('every hook that the rows of a department name is a method of its rules', async () => {
  await openForm(13);
  const finder = TestBed.inject(DepartmentRuleFinder);
  const missing: string[] = [];
  for (const { applications, events, addRows, searches } of DEPARTMENTS) {
    const [moduleId] = named(applications, /[|;] module (\d+)/g);
    // Each pattern captures names joined by semicolons: "check isOpen;isDue" gives two hooks.
    const hooks = [
      ...named(applications, /(?:check|opens) ([\w;]+)(?:; |$)/gm),
      ...named(events, /^\d+ \| [^|]+ \| ([\w;]+)/gm),
      ...named(addRows, /\d+ ([A-Za-z]\w*)/g),
      ...named(searches, /handler (\w+)/g),
    ];
    const rules = await finder.forMenus(moduleId);
    // The module id in front tells which department a missing hook belongs to.
    missing.push(...hooks.filter((name) => !hookOf(rules, name)).map((name) => `${moduleId}: ${name}`));
  }
  expect(missing).toEqual([]);
});
