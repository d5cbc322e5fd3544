import { ThemeAssets } from '@/core/brand';
import { environment } from '@/core/environment';
import { fakePlatform, ok, refuse } from '../../../../test/fakePlatform';
import { finderFor, isSafeLink, personOf } from './destination';

const partner = 'https://partner.example/ana';
const profile = { nome: 'Ana Souza', paciente: { id: 7, cpf: '100.001.010-08' } };
const patient = { profile, details: {} };

beforeEach(() => {
  jest.replaceProperty(environment, 'plus', {
    employerNumber: '1',
    legalPartnerNumber: '2',
    legalPartnerMessenger: '551190000003',
    lifeInsuranceUrl: 'https://insurer.example',
    academyTermsUrl: '',
  });
});
afterEach(() => jest.restoreAllMocks());

const page = { kind: 'page', address: partner };
const link = { kind: 'link', address: partner };
const chat = { kind: 'conversation', digits: '551190000003' };

it.each([
  ['velmora', 1, 'POST R/vlm-plus/financial/redirect-link', ok(partner), page],
  ['orquilo', 1, 'POST R/vlm-plus/financial/oq/redirect-link', ok(partner), page],
  ['velmora', 2, 'GET R/vlm-plus/meditation/link-logged', ok({ authenticatedUrl: partner }), page],
  ['sanlo', 2, 'GET R/vlm-plus/meditation/link-logged', ok({ link: partner }), undefined],
  ['orquilo', 11, 'POST R/vlm-plus/fitness-center/oq', ok({ url: partner }), page],
  ['velmora', 11, 'POST R/vlm-plus/fitness-center', ok({ url: 'http://partner.example' }), undefined],
  ['orquilo', 13, 'GET R/vlm-plus-psy/meditation/oq/link-logged', ok(partner), link],
  ['velmora', 13, 'GET R/vlm-plus-psy/meditation/oq/link-logged', 'offline', undefined],
  ['velmora', 8, 'POST R/associate-company/2/integrate-patient', ok(), chat],
  ['orquilo', 8, 'POST R/associate-company/2/integrate-patient-oq', ok(), chat],
  ['velmora', 8, 'POST R/associate-company/2/integrate-patient', refuse(500), undefined],
] as const)(
  'for "%s", requests the destination of partner %d with %s',
  async (brand, id, route, reply, destination) => {
    jest.replaceProperty(ThemeAssets, 'appType', brand);
    const platform = fakePlatform({ [route]: reply });
    expect(await finderFor(id)?.('ana', patient)).toEqual(destination);
    expect(platform.log()).toEqual([`${route} ana`]);
  },
);

it.each(['https://noctali.example/app', 'noctali://code/7'])(
  'accepts "%s" as a link of the sleep partner',
  (link) => {
    expect(isSafeLink(link)).toBe(true);
  },
);

it.each([
  'http://noctali.example',
  ' javascript:alert(1)',
  'data:text/html,hi',
  'file:///data/ana',
  'content://contacts',
  'intent://scan#Intent;end',
  '',
])('rejects "%s" as a link of the sleep partner, because it is not safe to open', (link) => {
  expect(isSafeLink(link)).toBe(false);
});

it.each([
  ['the details on file', { id: 7, nome: 'Ana S. Souza', cpf: '10000101008' }, 'Ana S. Souza', '10000101008'],
  ['the profile if the details are empty', { nome: '', cpf: '' }, 'Ana Souza', '10000101008'],
  [
    'the profile if the details are those of another family member',
    { id: 8, nome: 'Tomás', cpf: '999' },
    'Ana Souza',
    '10000101008',
  ],
])(
  'takes the patient’s data for the financial partner from %s',
  (_, details, fullName, socialSecurityNumber) => {
    const person = { fullName, employerIdentity: '1', socialSecurityNumber };
    expect(personOf({ profile, details })).toEqual(person);
  },
);
