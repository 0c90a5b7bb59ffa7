export const trackingTransparency = {
  getTrackingStatus: async () => true,
  requestTrackingPermission: async () => 'granted',
};
