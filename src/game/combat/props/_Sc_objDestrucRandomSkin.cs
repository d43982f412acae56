namespace Korvan.Game;

/// <summary>A prop that breaks at a touch, or after two for scrap, and drops its loot.</summary>
public sealed class _Sc_objDestrucRandomSkin : Component
{
    public const int Money = 0;
    public const int Psym = 1;
    public const int Scrap = 2;
    private const int MostRemains = 4;

    public int lootType;

    /// <summary>One more than the number of skins, which are named "1", "2" and so on.</summary>
    public int skinNumber = 1;

    /// <summary>The percent chance that a money prop holds nanites.</summary>
    public int naniteChance = 2;

    /// <summary>The hits that a scrap prop still takes.</summary>
    public int ferailleHP = 2;
    public bool isOnBoardingTarget;
    public _Sc_audioEvent? destroySound;

    public bool destroyed;

    /// <summary>Hits the prop that a trigger belongs to, and answers with it.</summary>
    public static _Sc_objDestrucRandomSkin? Strike(Collider trigger)
    {
        var prop = trigger.OnParent<_Sc_objDestrucRandomSkin>();
        prop?.destruction();
        return prop;
    }

    /// <summary>One hit.</summary>
    public void destruction()
    {
        if (destroyed)
            return;
        if (lootType == Scrap && --ferailleHP > 0)
        {
            Entity[PropLayout.Skeleton].ShakeScale(0.25f, strength: 1.25f, vibrato: 60, randomness: 75);
            Effects.Play(EffectTags.ObjDestrucHitFerailleFx, Position);
            return;
        }
        if (isOnBoardingTarget && lootType != Scrap)
            Entity
                .GetInChildren<_Sc_onBoardingTarget>()
                ?.targetValidation(hasDial: false, myDial: null, startFight: false, roomFight: null);
        destroyed = true;
        destroySound.PlayAt(Position);
        foreach (
            var part in (ReadOnlySpan<ChildPath>)
                [PropLayout.Skeleton, PropLayout.IdleEffect, PropLayout.Trigger, PropLayout.Solid]
        )
            Entity.Find(part).SetActive(false);
        DropLoot();
    }

    protected override void OnStart()
    {
        if (
            Entity[PropLayout.Skeleton].Get<Rig>() is { } objSkel
            && $"{Rng.Visual.Range(1, skinNumber)}" is var skin
            && objSkel.HasSkin(skin)
        )
            objSkel.SetSkin(skin);
    }

    private void DropLoot()
    {
        switch (lootType)
        {
            case Money:
                Effects.Play(EffectTags.ObjDestrucExploCrebukFx, Position);
                Drop(Roll.From0To99.Below(naniteChance) ? Currency.Nanites : Currency.Crebuks);
                break;
            case Psym:
                Effects.Play(EffectTags.ObjDestrucExploPsymFx, Position);
                Aftermath.PsymRemains(Position, Rng.Rules.Range(1, MostRemains + 1), thrown: true);
                break;
            case Scrap:
                _Sc_screenShakeTween.instance.Shake(0.35f, 2, shakeTrueCam: true);
                Effects.Play(EffectTags.ObjDestrucExploFerailleFx, Position);
                Drop(Currency.Feraille);
                break;
        }
    }

    private void Drop(int currency) =>
        _Sc_debugMoneySpawner.instance.instantiateMoney(Position, currency, 1, ispinata: false);
}
