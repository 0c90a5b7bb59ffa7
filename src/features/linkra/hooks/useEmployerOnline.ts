import { useEffect, useState } from 'react';
import type { Id } from '#/services/dataServices/wire';
import { utilities } from '#/services/utilities';

/** Asked once for each employer; none is online before the answer. */
export function useEmployerOnline(employerId?: Id) {
  const [online, setOnline] = useState<Id>();
  useEffect(() => {
    if (!employerId) return;
    let isOver = false;
    void utilities.getEmployerStatus(employerId).then(isOnline => {
      if (!isOver) setOnline(isOnline ? employerId : undefined);
    });
    return () => {
      isOver = true;
    };
  }, [employerId]);
  return employerId !== undefined && online === employerId;
}
