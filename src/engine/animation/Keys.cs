namespace Korvan.Engine;

/// <summary>Values at points in time, eased from one to the next and clamped beyond the ends.</summary>
internal sealed class Keys<T>((float Time, T Value)[] keys, Ease ease, Func<T, T, float, T> blend)
{
    public float End => keys[^1].Time;

    public T At(float time)
    {
        if (time < keys[0].Time)
            return keys[0].Value;
        for (var i = 1; i < keys.Length; i++)
        {
            if (time < keys[i].Time)
                return blend(keys[i - 1].Value, keys[i].Value, ease.Between(keys[i - 1].Time, keys[i].Time, time));
        }
        return keys[^1].Value;
    }
}
