namespace Korvan.Game;

/// <summary>Colours a warning line, or shows or hides it.</summary>
public sealed class BDT_LineRendActivation : AiAction
{
    public _Sc_LineRendSet lineRend = null!;
    public bool setColor;
    public bool goRed;
    public bool activate = true;

    protected override void Act()
    {
        if (setColor)
            lineRend.setSignColo(goRed);
        else
            lineRend.manualStart(activate);
    }
}
