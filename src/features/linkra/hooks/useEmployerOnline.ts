import { useEffect, useState } from 'react';
import type { Id } from '#/services/dataServices/wire';
import { utilities } from '#/services/utilities';

/** Asked once for each employer; none is online before the answer. */
export function useEmployerOnline(employerId?: Id) {
  const [online, setOnline] = useState<Id>();
  useEffect(() => {
    if (!employerId) return;
    let isLate = false;
    void utilities.getEmployerStatus(employerId).then(isOnline => {
      if (!isLate) setOnline(isOnline ? employerId : undefined);
    });
    return () => {
      isLate = true;
    };
  }, [employerId]);
  return employerId !== undefined && online === employerId;
}
