/*
 * Holds the flags that tell bosses apart and the setup that each one needs. Appear calls SetUpBoss
 * after it has shown the skeleton and restored health, so the setup can override what was shown.
 * The flags also steer the shared steps: a boss with its own entrance is not revealed by
 * ShowSkeleton and does not shake the screen in Arm.
 */
namespace Korvan.Game;

// What each boss needs at its appearance.
public sealed partial class _Sc_enemySpawnSteps
{
    public bool isZavuviz;
    public bool isDharu;
    public bool isDedavu;
    public bool isVirivavo;
    public bool isZibal;
    public bool isAkrux;
    public bool isAzimech;

    /// <summary>A boss's entrance piece, such as a sarcophagus.</summary>
    public Entity? spawnObject;

    private Vector2 spawnObjectOriginalPosition;

    public bool IsMiniBoss => isZibal || isAkrux || isAzimech;
    private bool HasOwnEntrance => isZavuviz || isDharu || isDedavu;
    private bool IsNamedBoss => HasOwnEntrance || isVirivavo || IsMiniBoss;

    /// <summary>Puts the entrance piece back, ready to play again.</summary>
    public void resetSpawner()
    {
        if (spawnObject == null)
            return;
        spawnObject.SetParent(Entity);
        // OnCreated stored this position, so the piece returns to the same place however far its
        // entrance carried it.
        spawnObject.Position = spawnObjectOriginalPosition;
        if (isZavuviz)
            spawnObject.Require<_Sc_vizavSarcophage>().resetAnim();
        if (isDharu)
            spawnObject.Require<_Sc_DharuMageManager>().resetMages();
    }

    private void SetUpBoss()
    {
        // These two keep the state that Appear left, with the renderer not switched on.
        if (isZavuviz || isDharu)
            return;
        var skeleton = Entity[EnemyLayout.Skeleton];
        if (isVirivavo)
        {
            SetUpVirivavo();
        }
        else if (IsMiniBoss)
        {
            state.resetFacing();
            skeleton.Active = true;
            skeleton.ShowSkeleton(false);
        }
        else if (isDedavu)
        {
            Require<_Sc_DedavuCoolDowns>().ResetCD();
            skeleton.ShowSkeleton(true);
        }
        else
        {
            // Reached by a boss with none of the named flags set.
            Entity[EnemyLayout.WallBlocker].Require<CircleCollider>().Enabled = false;
            skeleton.ShowSkeleton(false);
        }
    }

    private void SetUpVirivavo()
    {
        var aura = Entity[EnemyLayout.VirivavoAura];
        aura.Active = true;
        var driver = Require<_Sc_virivavoAnimState>();
        driver.disableComponents();
        driver.resetStates();
        driver.changePhase(1, isStart: true);
        state.resetFacing();
        // With hasDisjointedBody set, this is the renderer that Appear has just enabled, so hiding
        // it any earlier would be undone.
        Entity.Skeleton(disjointed: true).Require<Rig>().Renderer.Enabled = false;
        aura.Active = true;
    }
}
