/** Applications received, disposed and pending, by module; the figures are a demonstration. */
export const APPLICATION_SUMMARY = {
  'Professional Tax': ['640', '480', '160'],
  'Property Tax': ['800', '550', '250'],
  'Water & Drainage': ['420', '300', '120'],
  'Hall Booking': ['210', '180', '30'],
  'Fire & Emergency Services': ['95', '70', '25'],
  'Complaints & Grievance': ['760', '610', '150'],
  'Building Permission': ['330', '190', '140'],
  License: ['510', '400', '110'],
};
/**
 * In the order of the keys of `APPLICATION_SUMMARY`: the second icon, 'calculator', belongs to
 * 'Property Tax'. A new module needs an entry in both.
 */
export const MODULE_ICONS = [
  'person', 'calculator', 'water', 'calendar', 'flame', 'chatbubbles', 'apps', 'clipboard',
];
export const MONTHS = ['April - 18', 'May - 18', 'June - 18'];

/**
 * `months` follows the order of `MONTHS`, and `modules` that of the keys of `APPLICATION_SUMMARY`;
 * only the position links a figure to its label.
 */
interface Series {
  label: string;
  colour: string;
  months: number[];
  modules: number[];
}

/**
 * The first series is the sum of the other three: for April 220 + 20 + 70 = 310, for Professional
 * Tax 440 + 40 + 160 = 640, as in the summary.
 */
export const APPLICATION_SERIES: Series[] = [
  { label: 'Application Received', colour: '#0a5fa3', months: [310, 280, 340],
    modules: [640, 800, 420, 210, 95, 760, 330, 510] },
  { label: 'Application Approved', colour: '#1b6e3c', months: [220, 210, 250],
    modules: [440, 500, 270, 170, 60, 560, 160, 370] },
  { label: 'Application Rejected', colour: '#b3261e', months: [20, 15, 25], modules: [40, 50, 30, 10, 10, 50, 30, 30] },
  { label: 'In Process', colour: '#b26a00', months: [70, 55, 65], modules: [160, 250, 120, 30, 25, 150, 140, 110] },
];
/**
 * Split by month only, so these can't be drawn by module.
 */
export const PAYMENT_SERIES = [
  { label: 'Cash', colour: '#1b6e3c', months: [120, 100, 90] },
  { label: 'Cheque', colour: '#b26a00', months: [60, 55, 40] },
  { label: 'Online', colour: '#0a5fa3', months: [140, 170, 230] },
  { label: 'PSO', colour: '#b3261e', months: [20, 18, 16] },
];
