import type { LabExam, LabIntegrationStatus, PartnerLab } from '@/core/api/types';
import { fieldsOf } from '../http';
import { ownState } from '../ownState';
import { textPdf } from '../pdf';
import { digitsOf } from '../typed';
import type { Patient } from '../world';
import { forPatients, ok, refuse } from './answers';

/** The password of every patient at the laboratories. They refuse any other one. */
const labPassword = 'exame123';

const partners: PartnerLab[] = [
  { code: 'CEN', name: 'Lab Centro' },
  { code: 'HOR', name: 'Análises Horizonte' },
  { code: 'VID', name: 'Laboratório Vida' },
  { code: 'SUL', name: 'Diagnóstico Sul' },
];

type Connection = { status: LabIntegrationStatus; labs: string[] };

const connectionOf = ownState((_: Patient): Connection => ({ status: 'EMPTY', labs: [] }));

const lastYear = new Date().getFullYear() - 1;

/** Exam results. The same laboratory may spell its name in different ways. */
const results: [lab: string, writtenAs: string, title: string, moment: string][] = [
  ['CEN', 'LAB CENTRO', 'Hemograma completo', `${lastYear}-05-04T08:05:00`],
  ['CEN', 'LAB CENTRO', 'Colesterol total e frações', `${lastYear}-05-04T08:05:00`],
  ['CEN', 'LabCentro', 'Glicemia de jejum', `${lastYear}-09-18T07:40:00`],
  ['HOR', 'Análises Horizonte', 'Vitamina D (25-hidroxivitamina D) no sangue', `${lastYear}-05-22T09:15:00`],
  ['HOR', 'Análises Horizonte', 'TSH e T4 livre', `${lastYear}-11-03T10:30:00`],
  ['VID', 'Laboratório Vida', 'Urina tipo I', `${lastYear}-07-30T07:55:00`],
  ['SUL', 'Diagnóstico Sul', 'Ferritina', `${lastYear}-10-12T08:20:00`],
];

export const routes = forPatients({
  'GET P/exames-laboratoriais/lirta/status-integracao': ({ patient }) =>
    ok({ status: connectionOf(patient).status }),

  'GET P/exames-laboratoriais/lirta/lab': () => ok(partners),

  'GET P/exames-laboratoriais/lirta/exames': ({ patient }, platform) => {
    const { labs } = connectionOf(patient);
    return ok(
      results.flatMap(([lab, laboratorioExame, descricaoExame, dataHoraExame], index): LabExam[] => {
        if (!labs.includes(lab)) return [];
        const content = textPdf(`${descricaoExame}: ${patient.name}`).toString('base64');
        const pathS3DownloadFile = platform.files.keep(content, 'pdf');
        return [{ code: String(index), laboratorioExame, descricaoExame, dataHoraExame, pathS3DownloadFile }];
      }),
    );
  },

  'POST P/exames-laboratoriais/lirta/connect': ({ patient, body }) => {
    const { idpaciente, cpf, passwd, labList } = fieldsOf(body) as Record<string, unknown>;
    if (idpaciente !== patient.id || digitsOf(cpf) !== patient.cpf)
      return refuse(400, 'Os dados informados são de outra pessoa.');
    const connection = connectionOf(patient);
    connection.status = passwd === labPassword ? 'SUCCESS' : 'UNAUTHORIZED';
    connection.labs = Array.isArray(labList) ? labList.map(String) : [];
    return ok(true);
  },

  'POST P/exames-laboratoriais/lirta/recuperar-senha': () => ok(null),
});
