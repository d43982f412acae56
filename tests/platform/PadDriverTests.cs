using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Korvan.Platform;
using SDL;
using static SDL.SDL3;

namespace Korvan.Tests;

/// <summary>A gamepad, from plugging in to unplugging.</summary>
public sealed unsafe class PadDriverTests
{
    private static (ushort Heavy, ushort Light) motors;

    [Theory]
    [InlineData(0x054c, 0x0ce6, PadKind.PlayStation)]
    [InlineData(0x045e, 0x0b12, PadKind.Xbox)]
    public void AVirtualPadIsPluggedInPlayedShakenAndUnplugged(ushort vendor, ushort product, PadKind kind)
    {
        using var host = new Host();
        SDL_SetHint(SDL_HINT_JOYSTICK_ALLOW_BACKGROUND_EVENTS, "1");
        using var driver = new PadDriver();
        void Frame()
        {
            SDL_Event e;
            while (SDL_PollEvent(&e))
                driver.Handle(e);
            host.Frames(1);
            driver.RunMotors();
        }
        Input.AddMap(new InputMap("Play").Bind("Jump", PadButton.South).Bind("Climb", PadAxis.LeftY));
        Frame();
        Pad? connected = null,
            disconnected = null;
        Input.PadConnected += pad => connected = pad;
        Input.PadDisconnected += pad => disconnected = pad;

        var description = new SDL_VirtualJoystickDesc
        {
            version = (uint)sizeof(SDL_VirtualJoystickDesc),
            type = (ushort)SDL_JoystickType.SDL_JOYSTICK_TYPE_GAMEPAD,
            vendor_id = vendor,
            product_id = product,
            naxes = 6,
            nbuttons = 15,
            Rumble = &OnRumble,
        };
        var id = SDL_AttachVirtualJoystick(&description);
        Frame();
        Assert.Equal(kind, connected?.Kind);

        SDL_SetJoystickVirtualButton(
            SDL_GetJoystickFromID(id),
            (int)SDL_GamepadButton.SDL_GAMEPAD_BUTTON_SOUTH,
            down: true
        );
        SDL_SetJoystickVirtualAxis(
            SDL_GetJoystickFromID(id),
            (int)SDL_GamepadAxis.SDL_GAMEPAD_AXIS_LEFTY,
            short.MinValue
        );
        Frame();
        Assert.True(Input.Pressed("Jump"));
        Assert.Equal(1, Input.Axis("Climb"));
        Assert.Same(connected, Input.LastPad);

        Input.Rumble(motor: 1, level: 1, seconds: 1);
        Input.Rumble(motor: 0, level: 0.5f, seconds: 0.1f);
        Frame();
        Assert.Equal((32767, 65535), motors);
        host.Seconds(0.2f);
        Frame();
        Assert.Equal((0, 65535), motors);

        SDL_DetachVirtualJoystick(id);
        Frame();
        Assert.Same(connected, disconnected);
        Assert.True(Input.Released("Jump"));
        Assert.Equal(InputDevice.Keyboard, Input.LastDevice);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool OnRumble(nint user, ushort heavy, ushort light)
    {
        motors = (heavy, light);
        return true;
    }
}
