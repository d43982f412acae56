namespace Korvan.Game;

/// <summary>The registry of effect pools.</summary>
public sealed class _Sc_objectPoolingByTag() : PoolRegistry<_Sc_objectPoolingByTag, _Sc_particlePooler>(Folder)
{
    public const string Folder = "ParticlePool/";

    /// <summary>The pool of a tag. An unknown tag is logged as an error each time.</summary>
    public _Sc_particlePooler? Pool(string tag)
    {
        var pool = Find(tag);
        if (pool is null)
            Log.Error($"<color=red><b>Particle not found in Pool: </b></color>{tag}");
        return pool;
    }

    public Entity? GetPooledParticle(string fxname) => Pool(fxname)?.Take();
}
