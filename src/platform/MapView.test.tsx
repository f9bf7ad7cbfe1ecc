import { act, render } from '@testing-library/react-native';
import { hasServicesEnabledAsync, requestForegroundPermissionsAsync } from 'expo-location';
import * as mockReact from 'react';
import { type MapHandle, MapView } from './MapView';

const mockMove = jest.fn();
// Jest lifts this above the imports and lets the factory use outer variables only if their names
// start with `mock`, hence `mockReact`.
jest.mock('react-native-maps', () => ({
  __esModule: true,
  default: function NativeMap({ ref }: { ref: mockReact.Ref<object> }) {
    mockReact.useImperativeHandle(ref, () => ({ animateCamera: mockMove }));
    return null;
  },
}));

test('the map moves to where the member is, and says so when the phone has location switched off', async () => {
  const map = mockReact.createRef<MapHandle>();
  const place = { latitude: 59, longitude: 18 };
  const look = { way: '', land: '', water: '', border: '' };
  await render(<MapView ref={map} label="Way" center={place} span={1} markers={[]} way={[]} look={look} animated />);
  const locate = () => act(() => map.current?.showOwnPosition());
  jest.mocked(requestForegroundPermissionsAsync).mockResolvedValue({ granted: true } as never);
  // Holds for one call, so the second try gets the mock's usual answer.
  jest.mocked(hasServicesEnabledAsync).mockResolvedValueOnce(false);
  expect(await locate()).toBe(false);
  expect(mockMove).not.toHaveBeenCalled();
  expect(await locate()).toBe(true);
  expect(mockMove).toHaveBeenCalledWith({ center: { latitude: 59.32, longitude: 18.07 } }, expect.anything());
});
