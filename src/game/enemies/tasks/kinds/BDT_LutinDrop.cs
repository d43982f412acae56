namespace Korvan.Game;

/// <summary>Opens a loot goblin's gate where it stands.</summary>
public sealed class BDT_LutinDrop : AiAction
{
    protected override void Act()
    {
        Owner.Require<_Sc_LutinTimer>().ResetTimer();
        Effects.Play(EffectTags.LutinLootGate, Owner.Position)?.GetInChildren<_Sc_LutinDropLoot>()?.manualStart();
    }
}
