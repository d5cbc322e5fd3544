/*
 * Checks the Portuguese label and description for each code, then the insurer's exception at both
 * of its clinics.
 */
import { environment } from '@/core/environment';
import { getSpecialistLabel, getSpecialistText } from './specialistTexts';

// The codes "medico" and "constructor" show that the lookup is case-sensitive and ignores
// inherited properties.
it.each([
  ['MEDICO', 'Médico(a)', 'especialistas.'],
  ['FISIOTERAPEUTA', 'Fisioterapeuta/Tp. Ocupacional', 'reabilitação física.'],
  ['ACADEMICO', 'Acadêmico(a)', ''],
  ['PSICOLOGOOQ', '', 'Para cuidar da saúde da mente e das emoções.'],
  ['PSIQUIATRA', '', ''],
  ['medico', '', ''],
  ['constructor', '', ''],
  [undefined, '', ''],
])('%s is called "%s" and described as "…%s"', (code, label, description) => {
  expect(getSpecialistLabel(code)).toBe(label);
  // A filled description has to match only the end of the text; an empty one becomes ^$, which
  // only an empty text matches.
  expect(getSpecialistText(code)).toMatch(new RegExp(description ? `${description}$` : '^$'));
});

it.each([
  ['the immediate clinic', environment.ubrelImmediateClinic],
  ['the scheduled clinic', environment.ubrelScheduledClinic],
])('doctors of the insurer are general practitioners: %s', (_, clinicId) => {
  expect(getSpecialistText('MEDICO', clinicId)).toBe(
    'Para cuidar da sua saúde por completo com clínicos gerais.',
  );
  expect(getSpecialistText('ENFERMEIRO', clinicId)).not.toContain('clínicos');
});
