/*
 * Gathers the characters' entities once at start and keeps the last match for each of the two, or
 * null where there is none.
 */
namespace Korvan.Game;

/// <summary>Finds the prototype characters of the scene.</summary>
public sealed class TestFindClasses : Component
{
    public Entity? Dido;
    public Entity? Tony;

    private List<Entity> list = [];

    protected override void OnStart()
    {
        list = Scene.All<Char_BaseClass>().ConvertAll(character => character.Entity);
        Dido = list.FindLast(entity => entity.Get<Char_Dido>() != null);
        Tony = list.FindLast(entity => entity.Get<Char_Tony>() != null);
    }
}
