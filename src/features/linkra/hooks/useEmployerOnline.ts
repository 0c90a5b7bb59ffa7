import { useEffect, useState } from 'react';
import type { Id } from '#/services/dataServices/wire';
import { useRequests } from '#/services/http/lateness';
import { utilities } from '#/services/utilities';

/** Asked once for each employer; none is online before the answer. */
export function useEmployerOnline(employerId?: Id) {
  const [online, setOnline] = useState<Id>();
  const begin = useRequests({ latest: true });
  useEffect(() => {
    if (!employerId) return;
    const isLate = begin();
    void utilities.getEmployerStatus(employerId).then(isOnline => {
      if (!isLate()) setOnline(isOnline ? employerId : undefined);
    });
  }, [begin, employerId]);
  return employerId !== undefined && online === employerId;
}
