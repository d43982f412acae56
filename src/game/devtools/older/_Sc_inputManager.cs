/*
 * Copies the older actions into public fields each frame, for the controller's other components to
 * poll. The keyboard flag picks which aim fields are written and which devices the bindings listen
 * to. While cutInput is set, the movement and button fields keep their last values, and only the
 * aim goes on updating.
 */
namespace Korvan.Game;

/// <summary>The older controller's reader of actions, for either keyboard and mouse or the pads.</summary>
public sealed class _Sc_inputManager : Component
{
    /// <summary>The category of the older actions' bindings.</summary>
    public const string Map = "Older";

    public int _playerId;
    public bool keyboard;
    public bool cutInput;
    public float chargeTime;

    public float moveH,
        moveV,
        aimH,
        aimV,
        switchInput;
    public Vector2 aimVector;
    public bool interactInput,
        interactmaintained,
        interactUp,
        dashInput;
    public bool mainAtkInput,
        mainAtkCharge,
        mainAtkUp,
        secondAtkInput,
        secondAtkCharge,
        secondAtkUp;
    public bool puceMenuRightInput,
        puceMenuLeftInput,
        tacticalAbilityInput;

    protected override void OnFrame()
    {
        if (!cutInput)
            ReadActions();
        var aim = Input.Axes("aimH", "aimV");
        // One form of the aim is written and the other keeps its last value, so readers must
        // choose by keyboard, as _Sc_aimRotation does.
        if (keyboard)
            aimVector = aim + Input.MouseDelta;
        else
            (aimH, aimV) = (aim.X, aim.Y);

        // Repeated every frame, so a change of keyboard needs no further call; this frame's
        // actions have already been read by now.
        Input.EnableMap(Map, keyboard, InputDevice.Keyboard);
        Input.EnableMap(Map, keyboard, InputDevice.Mouse);
        Input.EnableMap(Map, !keyboard, InputDevice.Pad);
    }

    /// <summary>
    /// The hold that counts as long is chargeTime for the attacks and Input.LongPressSeconds for
    /// interact.
    /// </summary>
    private static (bool Held, bool Long, bool Released) Read(string action, float longPress) =>
        (Input.Held(action), Input.LongPressed(action, longPress), Input.Released(action));

    private void ReadActions()
    {
        (mainAtkInput, mainAtkCharge, mainAtkUp) = Read("mainAtk", chargeTime);
        (secondAtkInput, secondAtkCharge, secondAtkUp) = Read("secondAtk", chargeTime);
        (interactInput, interactmaintained, interactUp) = Read("interact", Input.LongPressSeconds);
        switchInput = Input.Axis("switch");
        dashInput = Input.Pressed("dash");
        (moveH, moveV) = (Input.Axis("horizontal"), Input.Axis("vertical"));
        puceMenuRightInput = Input.Pressed("puceMenuRight");
        puceMenuLeftInput = Input.Pressed("puceMenuLeft");
        tacticalAbilityInput = Input.Pressed("tacticalAbility");
    }
}
