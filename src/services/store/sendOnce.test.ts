import '#/platform/jestSetup';
import { sendOnce } from './sendOnce';

let mockToken = 'lan';
jest.mock('#/services/http/accessToken', () => ({ getAccessToken: () => mockToken }));

test('sends nothing in the name of the next user', async () => {
  const send = jest.fn().mockRejectedValue(new Error('lost'));
  const look = async () => {
    mockToken = 'hoa';
    return { status: 200, body: { status: 'success' as const } };
  };
  const upload = () => sendOnce({ name: 'cv.pdf' }, send, look, () => false);
  await expect(upload()).rejects.toThrow('lost');
  await expect(upload()).rejects.toThrow('Phiên làm việc hết hạn');
  expect(send).toHaveBeenCalledTimes(1);
});
