/*
 * Compares the pool paths that the tag constants call for with the pools that are registered, then
 * builds a copy from each registered pool, enemy pools included, though no tags are compared for
 * those.
 */
using System.Reflection;

namespace Korvan.Tools;

/// <summary>Reports tags without a pool, and pools whose template cannot be built or is authored inactive.</summary>
public sealed class PoolLint : ILintPass
{
    private static readonly string[] Folders =
    [
        PoolManager.Folder,
        _Sc_objectPoolingByTag.Folder,
        _Sc_PoolingEnemies.Folder,
    ];

    public IEnumerable<string> Problems()
    {
        using var host = new Host();
        var pools = Resources.Paths.Where(path => Folders.Any(path.StartsWith)).ToList();
        var wanted = PathsOf(typeof(PoolTags), PoolManager.Folder)
            .Concat(PathsOf(typeof(EffectTags), _Sc_objectPoolingByTag.Folder));
        // The collection expression runs both queries here, while the host is still open; returned
        // as lazy queries, they would build templates after its disposal.
        return
        [
            .. wanted.Except(pools).Select(path => $"{path}: no pool table registers it"),
            .. pools.Select(TemplateProblem).OfType<string>(),
        ];
    }

    private static IEnumerable<string> PathsOf(Type tags, string folder) =>
        tags.GetFields(BindingFlags.Public | BindingFlags.Static).Select(tag => folder + tag.GetRawConstantValue());

    private static string? TemplateProblem(string path)
    {
        try
        {
            // The pool is built first, then the object its Pooler copies. A throw in either costs
            // one line, and the other pools are still tried.
            var copy = Resources.Load<Template>(path)!.Build().Require<Pooler>().pooledObject.Build();
            return copy.Active ? null : $"{path}: its template is inactive, so its copies are not created in advance";
        }
        catch (Exception exception)
        {
            return $"{path}: its template fails to build: {exception.Message}";
        }
    }
}
