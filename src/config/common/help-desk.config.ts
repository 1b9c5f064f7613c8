/** Settings of the deployment: how citizens reach the help desk, and what it says of itself. */
export const HELP_DESK = { phone: '+91 79 0000 0100', mail: 'helpdesk@tovira.example' };

export const ABOUT = [
  'The state brings its offices closer to the people: through one portal, the services of every municipal corporation '
  + 'and municipality can be used online. They cover property tax, professional tax, water and drainage, shops and '
  + 'establishments, building permissions, hall booking, marriage registration, fire services, estates and complaints, '
  + 'with online payment.',
  'Citizens can pay fees, taxes and charges, register, and obtain certificates from anywhere, at any time, without '
  + 'standing in a queue.',
];

/** The name for which the page of sample documents asks; no citizen has it. */
export const SAMPLE_USER = '000000000000';
