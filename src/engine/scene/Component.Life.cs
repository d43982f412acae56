/*
 * Carries a component from attachment to destruction and calls its hooks. Attach finds out which
 * hooks the class overrides, Create raises the first one, and RefreshRunning compares the wanted
 * running state with the current one whenever something may have changed it. The first run goes
 * through the start queue, and Start then enters the component in the repeating lists; later runs
 * switch those lists directly. DestroyNow undoes all this in reverse, and every hook passes
 * through Raise.
 */
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Korvan.Engine;

public abstract partial class Component
{
    /// <summary>
    /// Reflection runs once per class; later instances reuse the result.
    /// </summary>
    private static readonly Dictionary<Type, Hook> HooksByType = [];

    /// <summary>
    /// Stays true once set, so disabling and enabling again never repeats OnStart.
    /// </summary>
    private bool hasStarted;
    /// <summary>
    /// True while in the start queue, so that switching off and on before the start doesn't queue
    /// it twice.
    /// </summary>
    private bool awaitsStart;
    private HookSlots slots;

    /// <summary>Whether <see cref="OnCreated"/> has been reached.</summary>
    public bool IsCreated { get; private set; }

    /// <summary>The hooks that this component's class overrides; no time is spent on the others.</summary>
    internal Hook Hooks { get; private set; }

    /// <summary>This component's place in the list of one repeating hook.</summary>
    internal ref int Slot(int list) => ref slots[list];

    internal void Attach(Entity entity)
    {
        // Entity stays set after destruction, so a destroyed component can't be attached again
        // either.
        if (Entity is not null)
            throw new InvalidOperationException($"{this} already belongs to an entity");
        Entity = entity;
        if (!HooksByType.TryGetValue(GetType(), out var hooks))
            HooksByType[GetType()] = hooks = FindHooks(GetType());
        Hooks = hooks;
    }

    internal void Create()
    {
        if (IsCreated || IsDestroyed)
            return;
        // Set before the hook, so that a nested call from OnCreated returns at once.
        IsCreated = true;
        Raise(Hook.Created);
    }

    internal void RefreshRunning()
    {
        // IsCreated is tested before Entity, which lets Enabled be set on a component that has no
        // entity yet.
        var shouldRun = enabled && IsCreated && !IsDestroyed && Entity.ActiveInScene;
        if (IsRunning == shouldRun)
            return;
        // Set before the hook, so that an OnEnabled which disables its own component finds the
        // true state and gets its OnDisabled.
        IsRunning = shouldRun;
        var runner = World.Current.Hooks;
        if (hasStarted)
        {
            runner.SetRepeating(this, shouldRun);
        }
        else if (shouldRun && !awaitsStart && HookRunner.HasWorkFor(Hooks))
        {
            awaitsStart = true;
            runner.QueueStart(this);
        }
        Raise(shouldRun ? Hook.Enabled : Hook.Disabled);
    }

    internal void Start()
    {
        awaitsStart = false;
        // Disabled while it waited. With awaitsStart cleared, the next enabling queues it afresh.
        if (!IsRunning)
            return;
        hasStarted = true;
        // Comes before OnStart, so that a component disabling itself there is taken off the lists
        // again and not put back afterwards.
        World.Current.Hooks.SetRepeating(this, true);
        Raise(Hook.Start);
    }

    internal sealed override void DestroyNow()
    {
        if (IsDestroyed)
            return;
        // Raises OnDisabled if it was running, and so comes before OnDestroyed. The entity lets go
        // of the component only after both.
        Enabled = false;
        if (IsCreated)
            Raise(Hook.Destroyed);
        IsDestroyed = true;
        Entity.Detach(this);
        World.Current.Graph.Unregister(this);
    }

    /// <summary>Runs one hook. An exception ends that hook alone and is logged.</summary>
    internal void Raise(Hook hook, Collider? other = null)
    {
        if ((Hooks & hook) == 0)
            return;
        try
        {
            Dispatch(hook, other!);
        }
        catch (Exception exception)
        {
            // The caller carries on as if the hook had returned: a component whose OnCreated
            // throws still counts as created and can run.
            Log.Error(exception, this);
        }
    }

    /// <summary>
    /// Finds overrides of Component's own virtual methods, including those inherited from a class
    /// between. The method's name without "On" must equal a Hook name, as OnStep does Hook.Step;
    /// otherwise the override is passed over silently.
    /// </summary>
    private static Hook FindHooks(Type type)
    {
        var hooks = Hook.None;
        foreach (var method in type.GetMethods(BindingFlags.Instance | BindingFlags.NonPublic))
            if (
                method.DeclaringType != typeof(Component)
                && method.GetBaseDefinition().DeclaringType == typeof(Component)
                && Enum.TryParse(method.Name.AsSpan("On".Length), out Hook hook)
            )
                hooks |= hook;
        return hooks;
    }

    /// <summary>
    /// Expects a single flag, as a combination matches no case. Only the trigger hooks read the
    /// collider.
    /// </summary>
    private void Dispatch(Hook hook, Collider other)
    {
        // csharpier-ignore
        switch (hook)
        {
            case Hook.Step: OnStep(); break;
            case Hook.Frame: OnFrame(); break;
            case Hook.Animate: OnAnimate(); break;
            case Hook.LateFrame: OnLateFrame(); break;
            case Hook.Pose: OnPose(); break;
            case Hook.Moved: OnMoved(); break;
            case Hook.Created: OnCreated(); break;
            case Hook.Enabled: OnEnabled(); break;
            case Hook.Start: OnStart(); break;
            case Hook.Disabled: OnDisabled(); break;
            case Hook.Deactivated: OnDeactivated(); break;
            case Hook.Destroyed: OnDestroyed(); break;
            case Hook.TriggerEnter: OnTriggerEnter(other); break;
            case Hook.TriggerStay: OnTriggerStay(other); break;
            case Hook.TriggerExit: OnTriggerExit(other); break;
            case Hook.ParentChanged: OnParentChanged(); break;
            case Hook.ChildrenChanged: OnChildrenChanged(); break;
            case Hook.LayerChanged: OnLayerChanged(); break;
            case Hook.AppQuit: OnAppQuit(); break;
            case Hook.AppBackground: OnAppBackground(); break;
            case Hook.AppForeground: OnAppForeground(); break;
        }
    }

    /// <summary>The component's place in the list of each repeating hook.</summary>
    [InlineArray(HookRunner.RepeatingHooks)]
    private struct HookSlots
    {
        /// <summary>
        /// An inline array declares exactly one field, which the runtime repeats for its whole
        /// length.
        /// </summary>
        private int first;
    }
}
