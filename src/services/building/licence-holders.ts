import { LookUp } from '../common/services/look-up';

/**
 * The kinds of professionals whose names can be asked for by the number of their licence; "partPlan" is who may ask for
 * plans of a plot.
 */
export type LicenceHolder = 'architect' | 'designer' | 'clerkOfWork' | 'developer' | 'fireProtConsultant' | 'partPlan';

/**
 * The name of the professional who holds a licence. Which fields of a form have the number and the name is its own
 * affair; `label` is the key of the number's label.
 */
export function holderLookUp(type: LicenceHolder, key: string, name: string, label: string): LookUp {
  return {
    key, label, service: 'handleGetErNameFromLicense',
    request: (number) => ({ type, [type === 'partPlan' ? 'architectLicense' : 'licenseNumber']: number }),
    found: (reply) => (reply['erName'] ? reply : undefined),
    refusedAs: 'INVALID_LICENSE', emptiesRefused: true, fills: { [name]: 'erName' },
  };
}
