namespace Korvan.Game;

/// <summary>An enemy's fight area: wakes it when the player enters, and opens a boss's fight.</summary>
public sealed class _Sc_playerInFA : Component
{
    public string targetTag = Tags.Player;
    public string enemiesTag = Tags.Enemy;

    public bool isBoss;
    public bool isDemiBoss;

    /// <summary>A mini-boss may be added to the camera's framing.</summary>
    public bool canBeAdded = true;
    public float bossZoom = 50;
    public int bossId;
    public _Sc_simpleAudioEvent? bossMusic;
    public float timeZoom = 2;

    /// <summary>What the camera moves to.</summary>
    public Entity targetToSend = null!;
    public float delayBossHealth;

    /// <summary>The boss has not been presented yet in this life.</summary>
    public bool canAdd = true;

    /// <summary>The allies seen in the area, which wake with this enemy.</summary>
    private readonly List<Entity> enemiesList = [];

    private Entity Enemy => Entity.Parent!;

    public void wakeUpAllies()
    {
        for (int i = 0; i < enemiesList.Count; i++)
        {
            if (enemiesList[i] != null)
                enemiesList[i].Find(EnemyLayout.Detection)?.Get<_Sc_playerDetected>()?.setEnmActive();
        }
    }

    public void changeCameraPos(float stunTime)
    {
        Sc_Cerveau.instance.sc_dash.stopDash();
        _Sc_camera.instance.moveToBoss(targetToSend, stunTime, bossZoom);
    }

    public void resetCameraPos() => RunAfter(Wait.Frame, _Sc_camera.instance.smoothCameraToPlayer);

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity.Tag == enemiesTag)
            RecordAlly(other.Entity.Parent);
        if (other.Entity.Tag != targetTag)
            return;

        Enemy[EnemyLayout.Detection].Require<_Sc_playerDetected>().manualStart();
        Require<BoxCollider>().Enabled = false;
        if (isBoss && canAdd)
            PresentBoss();
        if (isDemiBoss && canBeAdded)
            _Sc_camera.instance.addExtraBoss(targetToSend);
    }

    private void RecordAlly(Entity? ally)
    {
        if (ally != Enemy && ally?.Get<_Sc_CharaHealthOpti>() is { isObject: false } && !enemiesList.Contains(ally))
            enemiesList.Add(ally);
    }

    private void PresentBoss()
    {
        canAdd = false;
        changeCameraPos(timeZoom);
        _Sc_camera.instance.inBossFight = true;
        if (bossMusic != null && _Sc_biomeMusic.Exists)
            _Sc_biomeMusic.instance.changeMusic(bossMusic);
        RunAfter(delayBossHealth, ShowBossHealth);
    }

    private void ShowBossHealth() =>
        Scene.Find<_Sc_HealthBossDisplay>()?.displayHealthBar(bossId, Enemy.Require<_Sc_CharaHealthOpti>());
}
