import { ProfessionalLine, TimeLines } from '@/components/appointment/AppointmentHead';
import { Card } from '@/components/page/Card';
import type { Appointment } from '@/core/api/types';
import { DetailsPage } from './DetailsPage';
import { OQGuidance } from './OQGuidance';

/** The details for the brand "orquilo", which shows less about an appointment than the others. */
export const DetailsOQ = ({ appointment }: { appointment: Appointment }) => (
  <DetailsPage>
    <Card>
      <ProfessionalLine
        photo={appointment.urlFoto}
        name={appointment.nomeProfissional}
        specialty={appointment.especialidade}
      />
      <TimeLines at={appointment.dataAtendimentoFmt} />
    </Card>
    <OQGuidance />
  </DetailsPage>
);
