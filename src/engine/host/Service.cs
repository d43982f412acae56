namespace Korvan.Engine;

/// <summary>State that belongs to one <see cref="World"/> rather than to an entity, with its place in the frame.</summary>
public abstract class Service
{
    /// <summary>Lower goes first within each hook; equals go by their class names.</summary>
    protected internal virtual int Order => 0;

    /// <summary>Before any component's hook: where input is read and loads complete.</summary>
    protected internal virtual void BeginFrame() { }

    /// <summary>At each fixed step, after the components' step hooks.</summary>
    protected internal virtual void Step() { }

    /// <summary>After the frame's fixed steps, if any, and before the frame hooks.</summary>
    protected internal virtual void AfterSteps() { }

    /// <summary>After sequences and delayed calls, and before the animators.</summary>
    protected internal virtual void AfterSequences() { }

    /// <summary>After everything else, the frame's destructions included.</summary>
    protected internal virtual void EndFrame() { }

    /// <summary>The world is closing, and its scene is gone.</summary>
    protected internal virtual void Close() { }
}
