/** The states of Brazil, in the order in which they are shown. */
export const states =
  'AC AL AP AM BA CE ES GO MA MT MS MG PA PB PR PE PI RJ RN RS RO DF RR SC SP SE TO'.split(' ');
