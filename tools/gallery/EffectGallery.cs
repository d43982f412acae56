/*
 * Shows each effect recipe at three ages, as neighbouring exhibits in the same framing. Exhibits
 * pairs every recipe with every frame count; each exhibit, when staged, builds the effect on a new
 * entity and runs the host that many frames. Effects that only show while they travel are wrapped
 * in Moving, which animates their position.
 */
namespace Korvan.Tools;

/// <summary>Every effect recipe at its usual size: early, at its height and late.</summary>
public sealed class EffectGallery : IGallery
{
    private const float MoverSpeed = 40;

    /// <summary>
    /// Ages in frames, counted from the moment the effect is added. Every entry adds one exhibit
    /// per recipe.
    /// </summary>
    private static readonly int[] Frames = [3, 9, 22];
    /// <summary>
    /// One fixed view for all, so that sizes can be compared between effects and between ages. A
    /// view fitted to each picture would hide growth and movement.
    /// </summary>
    private static readonly Rect View = Rect.Around(new Vector2(0, 1), new Vector2(28, 17));

    /// <summary>
    /// Each recipe gets an empty entity and returns the one to put in the scene. Effects that reach
    /// out to one side are shifted left to stay in the picture.
    /// </summary>
    private static readonly (string Name, Func<Entity, Entity> Recipe)[] Recipes =
    [
        ("impact", e => e.Impact(FxColor.Friendly)),
        ("muzzle", e => e.Muzzle(FxColor.Friendly)),
        ("explosion", e => e.Scorch().Explosion(FxColor.Fire)),
        ("dark blast", e => e.DarkBlast()),
        ("shockwave", e => e.Shockwave(FxColor.Hostile)),
        ("sparks", e => e.Sparks(FxColor.Gold)),
        ("puff", e => e.Puff(FxColor.Dust)),
        ("dust", e => e.Dust(FxColor.Dust)),
        ("debris", e => e.Debris(FxColor.Clay)),
        ("slash", e => e.Slash(FxColor.Friendly)),
        ("lightning", e => e.Lightning(FxColor.Shock)),
        ("thunderbolt", e => e.Thunderbolt(FxColor.Shock)),
        ("frost", e => e.Frost(FxColor.Frost)),
        ("pillar", e => e.Pillar(FxColor.Friendly)),
        ("smoke", e => e.Smoke(FxColor.Smoke)),
        ("flame", e => e.Flame(FxColor.Fire)),
        ("blaze", e => e.Blaze()),
        ("rays", e => e.Rays(FxColor.Gold, 16, 0.5f)),
        ("jet", e => e.Shifted(jet => jet.Jet(FxColor.Fire), offset: new(-8, 0))),
        ("aura", e => e.Aura(FxColor.Gold)),
        ("rime", e => e.Rime(12)),
        ("dome", e => e.Dome(FxColor.Friendly)),
        ("rise", e => e.Rise(FxColor.Fire)),
        ("heal", e => e.Heal(FxColor.Heal)),
        ("glint", e => e.Glint(FxColor.Gold)),
        ("charge", e => e.Charge(FxColor.Hostile)),
        ("portal", e => e.Portal(FxColor.Arcane)),
        ("summoning", e => e.Summoning(12, EffectRecipes.Forever)),
        ("well", e => e.Well(12)),
        ("puddle", e => e.Puddle(FxColor.Poison)),
        ("dizzy", e => e.Dizzy(FxColor.Gold)),
        ("speed lines", e => e.SpeedLines(Color.White)),
        ("trail", e => Moving(e.Trail(FxColor.Friendly).Glow(FxColor.Friendly))),
        ("wake", e => Moving(e.Wake(FxColor.Dust))),
        ("warning zone", e => e.WarningZone(seconds: 0.6f)),
        ("warning lane", e => e.Shifted(lane => lane.WarningLane(), offset: new(-12, 0))),
    ];

    public string Kind => "effects";

    public Vector2 CellSize => new(198, 130);

    /// <summary>
    /// The frames vary fastest, giving "impact 3", "impact 9", "impact 22" and then the next
    /// recipe: 36 recipes make 108 exhibits.
    /// </summary>
    public IEnumerable<Exhibit> Exhibits() =>
        from recipe in Recipes
        from frames in Frames
        select new Exhibit(
            $"{recipe.Name} {frames}",
            host =>
            {
                // Built inside the staging callback, so each picture starts from a fresh effect
                // and not from one that has already aged.
                Scene.Add(recipe.Recipe(new Entity(recipe.Name)));
                host.Frames(frames);
            },
            View
        );

    /// <summary>
    /// Slides the effect from x = -6 to 34 in one second at an even speed. At 60 frames a second it
    /// is at -4 on frame 3, at 0 on frame 9 and near 8.7 on frame 22, so it stays inside the view
    /// at all three ages. A higher MoverSpeed or a later frame could carry it out.
    /// </summary>
    private static Entity Moving(Entity effect)
    {
        effect.Add(
            new Animator
            {
                Controller = Controllers.Playing(
                    new Clip().Eased(Ease.Linear).Position(effect, (0, -6, 0), (1, MoverSpeed - 6, 0))
                ),
            }
        );
        return effect;
    }
}
