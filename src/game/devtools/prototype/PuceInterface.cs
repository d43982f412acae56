namespace Korvan.Game;

/// <summary>A prototype chip, which scales one stat while it is fitted.</summary>
public interface PuceInterface
{
    void UpdateStats();

    void DownGradeStats();
}
