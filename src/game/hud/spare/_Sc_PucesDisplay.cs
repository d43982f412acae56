namespace Korvan.Game;

/// <summary>An earlier panel that compares a chip on the floor with one that is held.</summary>
public sealed class _Sc_PucesDisplay : Component
{
    public const string BlankChip = "PuceData/BlankPuce";

    /// <summary>With this many chips held, a new one has to replace one.</summary>
    private const int FullHand = 3;

    public ChipHalf floor = null!;
    public ChipHalf current = null!;
    public _Sc_puceData _puceDataVide = null!;

    /// <summary>Shows (1) or hides (0) the floor's chip, and with a full hand the selected one beside it.</summary>
    public void displayTypePuce(int display, _Sc_puceData? _pucedataSelected, int currentPuces, _Sc_puceData puceData)
    {
        if (display is not (0 or 1))
            return;
        if (App.IsDeveloper)
            Log.Info($"DisplqyPuce {_pucedataSelected?.puceName} {currentPuces} {puceData.puceName}");
        floor.Fill(puceData, display == 1);
        if (currentPuces == FullHand)
            current.Fill(_pucedataSelected ?? Resources.Load<_Sc_puceData>(BlankChip) ?? _puceDataVide, display == 1);
    }

    public void displayTypePuceSeleceted(_Sc_puceData? _pucedataSelected) =>
        current.Fill(_pucedataSelected ?? _puceDataVide, shown: true);

    public void HideTypePuceSeleceted() => current.Show(false);

    public void reverseDisplay(int display, _Sc_puceData _pucedataSelected, int currentPuces, _Sc_puceData puceData)
    {
        current.Fill(puceData, shown: true);
        floor.Fill(_pucedataSelected, shown: true);
    }

    protected override void OnStart()
    {
        _puceDataVide = Get<_Sc_puce>()?.puceData ?? _puceDataVide;
        floor.Show(false);
        current.Show(false);
    }
}
