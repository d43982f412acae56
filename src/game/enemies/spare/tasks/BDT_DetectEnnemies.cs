namespace Korvan.Game;

/// <summary>Lists the tagged objects that have a tree, once. It picks none, and always fails.</summary>
public sealed class BDT_DetectEnnemies : AiCondition
{
    public string targetTag = Tags.Enemy;

    private readonly List<Entity> targetList = [];

    protected override void OnAwake()
    {
        Scene.AllByTag(targetTag, targetList);
        targetList.RemoveAll(static tagged => tagged.Get<BehaviourTree>() == null);
    }

    protected override bool Holds() => false;
}
