/*
 * Files an application about property tax as one step of a workflow. The form arrives as lists,
 * which are checked, reduced to single values and then filed under a new number with the prefix
 * PT.
 */
import {
  COMPLAINT_CATEGORIES, PROPERTY_DOCUMENTS, REQUEST_CATEGORIES,
} from '../../src/config/module/property-tax/propertytax.config';
import { Fields, bean, done, refuse } from '../answers';
import { Operations } from '../operation';
import { fileForm } from '../requests';
import { State } from '../state';

/** The workflow's steps, with the categories that each of them takes. */
const STEPS: Record<string, { field: string; categories: string[] }> = {
  '1400016': { field: 'requestCategory', categories: Object.values(REQUEST_CATEGORIES) },
  '1400012': { field: 'complaintCategory', categories: Object.values(COMPLAINT_CATEGORIES) },
};
const PEOPLE = ['occupierDetailsMultipleAdd', 'ownerDetailsMultipleAdd'];

/** Rows arrive as texts that were encoded twice, each under its position. */
function decodedRows(texts: string[] = []): Fields[] {
  // Merges the texts into one object by position: one text with row 0 and one with row 1 give two
  // rows. If a position comes twice, the later text wins.
  return Object.values(Object.assign({}, ...texts.map((text) => JSON.parse(JSON.parse(text)))));
}

function readApplication(request: Fields, state: State): Fields {
  const lists = bean(request, 'paramMap');
  // The checks and the reading below take the first element of a list, so a value that is no list
  // is refused first.
  const loose = Object.keys(lists).find((field) => !Array.isArray(lists[field]));
  if (loose) {
    refuse(`${loose} is not a list`);
  }
  const { field, categories } = STEPS[request['elementCode']] ?? refuse('This step of the workflow is not known');
  if (!categories.includes(String(lists[field]?.[0]))) {
    refuse('This category is not known');
  }
  // Documents are optional, but one that is named must already be in the file register.
  const foreign = Object.keys(PROPERTY_DOCUMENTS).find((process) =>
    lists[process]?.length && !state.all('file').has(String(lists[process][0])));
  if (foreign) {
    refuse(`The documents for ${foreign} were never received`);
  }
  // The people come last, so their decoded rows replace the first text that the line above took.
  return {
    ...Object.fromEntries(Object.entries(lists).map(([name, [value]]) => [name, value])),
    ...Object.fromEntries(PEOPLE.map((name) => [name, decodedRows(lists[name])])),
  };
}

export const propertyTax: Operations = {
  processPTaxRequest: (request, context) => done({ wfRefNo: fileForm(
    context, 'propertyTax', 'propertyApplication', context.state.number('PT'), readApplication(request, context.state)) }),
};
