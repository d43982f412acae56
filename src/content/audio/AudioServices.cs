namespace Korvan.Content;

/// <summary>The sound objects that live as long as the app, and what a scene needs to have an ambience.</summary>
public static class AudioServices
{
    private static readonly Template Holder = new(
        "SoundHolder",
        root =>
        {
            root.Add(new SoundSource { Group = MixerGroups.Effects });
            root.Add<_Sc_audioHolder>();
        }
    );

    /// <summary>Puts the sound player, the music and the menu sounds into a scene. The options come before them.</summary>
    public static void AddTo(Entity scene)
    {
        scene.AddChild(SoundPlayer());
        scene.AddChild(MusicPlayer());
        scene.AddChild(MenuSounds());
    }

    /// <summary>Gives an entity with a trigger collider a loop that is heard while the player is inside.</summary>
    public static void AddAmbience(this Entity zone, _Sc_simpleAudioEvent loop)
    {
        var source = zone.Add(
            new SoundSource
            {
                Clip = loop.clips[0],
                Loops = true,
                Volume = 0,
            }
        );
        zone.Add(new _Sc_enviroSoundFadeIn { myAudioSource = source, myTargetVolume = loop.maxVolume });
    }

    /// <summary>Every clip of the game. One that is not listed here has no samples, and playing it is an error.</summary>
    public static IEnumerable<SoundClip> Clips() => Events().SelectMany(sound => sound.clips);

    private static IEnumerable<_Sc_simpleAudioEvent> Events()
    {
        yield return Music.Menu;
        foreach (var sound in Sounds.All.Concat(Music.Biomes.SelectMany(biome => biome.All)))
            yield return sound;
        yield return Music.GameOver;
        yield return Music.Credits;
    }

    private static Entity SoundPlayer()
    {
        var root = new Entity("SoundPlayer");
        root.Add(new _Sc_audioPooler { pooledObject = Holder });
        root.Add(
            new _Sc_UiSoundsPlayer
            {
                CtReloadSound = Sounds.Recharge,
                CtReloadOffSound = Sounds.RechargeOff,
                PuceEquipSound = Sounds.ChipEquip,
                PuceRemoveSound = Sounds.ChipRemove,
                WeaponUpgradeStart = Sounds.UpgradeStart,
                WeaponUpgradeCharge = Sounds.UpgradeCharge,
                WeaponUpgradeEnd = Sounds.UpgradeSuccess,
                WeaponUpgradeCritic = Sounds.UpgradeCritical,
                WeaponUpgradeFailed = Sounds.UpgradeFailed,
                WeaponUpgradeFailed2 = Sounds.UpgradeBreak,
                UIclick = Sounds.Click,
                ComposUpEquip = Sounds.PartEquip,
                ComposUpUnlockOpen = Sounds.PartUnlockOpen,
                ComposUpUnlockLaunch = Sounds.PartUnlock,
            }
        );
        return root;
    }

    private static Entity MusicPlayer()
    {
        var root = new Entity("Music");
        for (int i = 0; i < _Sc_biomeMusic.SourceCount; i++)
            root.Add(
                new SoundSource
                {
                    Group = MixerGroups.Music,
                    Loops = true,
                    Volume = 0,
                }
            );
        var m = root.Add(new _Sc_biomeMusic { mainMenuMusic = Music.Menu, gameOverMenuMusic = Music.GameOver });
        (m.biomeMusic, m.biomeMusicPercu, m.combatLayerMusic, m.bossLayerMusic, m.shopLayerMusic, _) = Music.Biomes[0];
        (m.biomeMusic2, m.biomeMusicPercu2, m.combatLayerMusic2, m.bossLayerMusic2, m.shopLayerMusic2, _) =
            Music.Biomes[1];
        (m.biomeMusic3, m.biomeMusicPercu3, m.combatLayerMusic3, m.bossLayerMusic3, m.shopLayerMusic3, _) =
            Music.Biomes[2];
        (m.biomeMusic4, m.biomeMusicPercu4, m.combatLayerMusic4, m.bossLayerMusic4, m.shopLayerMusic4, _) =
            Music.Biomes[3];
        return root;
    }

    private static Entity MenuSounds()
    {
        var root = new Entity("MenuSounds");
        root.Add(new SoundSource { Group = MixerGroups.Effects });
        root.Add(
            new _Sc_menuSoundManager
            {
                openMenuSound = Sounds.MenuOpen,
                closeMenuSound = Sounds.MenuClose,
                hoverMenuSound = Sounds.Hover,
                confirmMenuSound = Sounds.Confirm,
                backMenuSound = Sounds.Back,
                gameOverPopSound = Sounds.GameOver,
            }
        );
        return root;
    }
}
