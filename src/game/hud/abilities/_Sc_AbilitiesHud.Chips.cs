/*
 * Shows as many chip sockets under the weapon as it has, and fills or empties them one at a time.
 * A weapon swap goes through LayOutChips, which keeps its running sequence in chipLayOut;
 * updateChips changes a single socket, and ClearChips goes back to one bare socket.
 */
namespace Korvan.Game;

public sealed partial class _Sc_AbilitiesHud
{
    public Entity puceMaster = null!;
    public readonly List<_Sc_chipSlotWeaponHudAnimation> pucesSlots = [];

    private Sequence chipLayOut;

    public void updateChips(_Sc_puceData? puceData, int destination, bool add)
    {
        // Only the upper end is checked, so the index must not be negative.
        if (destination >= pucesSlots.Count)
            return;
        var socket = pucesSlots[destination];
        socket.mark.Enabled = socket.icon.Enabled = add;
        if (puceData != null)
            (socket.mark.Color, socket.icon.Sprite) = (rarityColourList[puceData.rarityFromObject], puceData.icon);
        socket.setState(_Sc_chipSlotWeaponHudAnimation.Change);
    }

    private void ClearChips()
    {
        foreach (var socket in pucesSlots)
        {
            socket.mark.Enabled = socket.icon.Enabled = false;
            socket.mark.Color = Color.White;
        }
        ShowSockets(1);
    }

    private void LayOutChips(int count)
    {
        // Two layouts at once would switch the same sockets on and off against each other. The
        // count is capped: 5 asked for with 3 in the list opens 3.
        chipLayOut.Stop();
        chipLayOut = Run(ReplaceSockets(Math.Min(count, pucesSlots.Count)));
    }

    private IEnumerator<Wait> ReplaceSockets(int count)
    {
        foreach (var socket in pucesSlots)
            socket.setState(_Sc_chipSlotWeaponHudAnimation.Deactivate);
        yield return Wait.Seconds(0.3f);
        ShowSockets(0);
        yield return Wait.Seconds(0.2f);
        ShowSockets(count);
        for (int i = 0; i < count; i++)
        {
            pucesSlots[i].setState(_Sc_chipSlotWeaponHudAnimation.Activate);
            yield return Wait.Seconds(0.2f);
        }
    }

    private void ShowSockets(int count)
    {
        for (int i = 0; i < pucesSlots.Count; i++)
            pucesSlots[i].Entity.Active = i < count;
    }
}
