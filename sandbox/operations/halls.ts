import { bean, done } from '../answers';
import { Operation, Operations } from '../operation';

const NAMES = {
  categoryName: 'Community halls', hallName: 'Town Hall', purposeName: 'Wedding', hallAddress: 'Station Road, Kirankot',
  countryName: 'India', stateName: 'Vandara', districtName: 'Umrelpur', cityName: 'Kirankot',
};

/** A reservation, found before it is changed or cancelled. */
function load(name: string): Operation {
  return (request, { state }) => done({
    ...NAMES,
    hallRegistrationBean: state.findIn(
      request['ulbCode'], 'hall', bean(request, name)['regNo'], 'No reservation has this number'),
  });
}

export const halls: Operations = {
  loadHallChangeRegistrationPortalApp: load('hallChangeRegistrationBean'),
  loadHallRegCancellationPortalApp: load('hallRegCancellationBean'),
};
