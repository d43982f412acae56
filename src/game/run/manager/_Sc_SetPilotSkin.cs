namespace Korvan.Game;

/// <summary>Gives the pilot the look of the run or of the tutorial.</summary>
public sealed class _Sc_SetPilotSkin : Singleton<_Sc_SetPilotSkin>
{
    public const int RunPilot = 0;
    public const int TutorialPilot = 1;

    public List<skin> skinTable = [];

    public void setSkin(int skin)
    {
        var (_, skeletonToSet, animatorToSet, skinSize) = skinTable[skin];
        var visualtarget = Entity[BodyLayout.Skeleton];
        visualtarget.Require<Rig>().Data = skeletonToSet;
        if (Resources.Load<AnimatorController>(animatorToSet) is { } controller)
            visualtarget.Require<Animator>().Controller = controller;
        if (visualtarget.LocalScale.X != 0)
            visualtarget.LocalScale = skinSize with { X = MathF.CopySign(skinSize.X, visualtarget.LocalScale.X) };
        Entity.Parent!.Require<_Sc_playerAnimState>().setChar1Scale(skinSize);
    }

    /// <summary>One look of the pilot.</summary>
    /// <param name="animatorToSet">The resource path of its animator controller; without one the pilot keeps its own.</param>
    public sealed record skin(string profil, RigData skeletonToSet, string animatorToSet, Vector2 skinSize);
}
