namespace Korvan.Engine;

/// <summary>The devices for which a map category is on.</summary>
internal sealed class MapSwitch
{
    private const int AllDevices = ~0;

    private int devices;

    public bool IsOn(InputDevice device) => (devices & Bit(device)) != 0;

    /// <summary>Switches one device, or all of them if none is named.</summary>
    public void Set(bool on, InputDevice? device = null)
    {
        int bits = device is { } one ? Bit(one) : AllDevices;
        devices = on ? devices | bits : devices & ~bits;
    }

    private static int Bit(InputDevice device) => 1 << (int)device;
}
