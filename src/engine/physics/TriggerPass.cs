using System.Runtime.InteropServices;

namespace Korvan.Engine;

/// <summary>Keeps track of which colliders overlap which triggers, and tells their entities when that changes.</summary>
internal sealed class TriggerPass(ColliderGrid grid, LayerMask[] matrix)
{
    /// <summary>A move shorter than this cannot skip anything that matters.</summary>
    private const float ShortestSweep = 0.1f;

    private readonly Stack<Contact> spare = new();
    private readonly List<Contact> staying = [];
    private readonly List<Meeting> meetings = [];
    private readonly Queue<Notice> notices = new();
    private long step;
    private bool isDelivering;

    /// <summary>Only what has changed since the last step is looked at: a pair that lies still stays as it was.</summary>
    public void Find(ReadOnlySpan<Collider> changed)
    {
        step++;
        foreach (Collider collider in changed)
            if (collider.IsRunning)
                SearchAround(collider);
        foreach (Collider collider in changed)
        {
            EndUnseenContacts(collider);
            collider.FinishStep();
        }

        CollectionsMarshal.AsSpan(meetings).Sort();
        foreach (Meeting meeting in meetings)
            notices.Enqueue(new(Hook.TriggerEnter, meeting.A, meeting.B));
        meetings.Clear();
        foreach (Contact contact in staying)
            if (contact.BegunInStep != step)
                notices.Enqueue(new(Hook.TriggerStay, contact.Owner, contact.Other));
    }

    public void EndContactsOf(Collider collider)
    {
        if (collider.FirstContact == null)
            return;
        while (collider.FirstContact is { } contact)
            End(contact);
        Deliver();
    }

    /// <summary>Notices raised by a handler queue up behind those under way, so an exit never overtakes its enter.</summary>
    public void Deliver()
    {
        if (isDelivering)
            return;
        isDelivering = true;
        while (notices.TryDequeue(out Notice notice))
        {
            Tell(notice.Hook, notice.A, notice.B);
            Tell(notice.Hook, notice.B, notice.A);
        }
        isDelivering = false;
    }

    private static void Tell(Hook hook, Collider collider, Collider other)
    {
        Entity entity = collider.Entity;
        Entity? carrier = collider.Body?.Entity;
        entity.Notify(hook, other);
        if (carrier is not null && !ReferenceEquals(carrier, entity))
            carrier.Notify(hook, other);
    }

    private static bool WantsStay(Collider collider) =>
        collider.Entity.Hears(Hook.TriggerStay) || collider.Body?.Entity.Hears(Hook.TriggerStay) == true;

    private void SearchAround(Collider collider)
    {
        collider.SearchedInStep = step;
        Contact.MarkAllOf(collider);
        int layer = collider.Filing.Layer;
        foreach (Collider other in grid.Near(collider.Reach, matrix[layer] & ~collider.Overlooks))
        {
            if (other.SearchedInStep == step || other.Overlooks.Contains(layer))
                continue;
            bool sharesBody = collider.Body is not null && ReferenceEquals(collider.Body, other.Body);
            if ((collider.IsTrigger || other.IsTrigger) && !sharesBody)
                Test(collider, other);
        }
    }

    private void Test(Collider a, Collider b)
    {
        bool overlaps = a.Outline.Overlaps(b.Outline);
        if (Contact.Between(a, b) is { } contact)
        {
            if (overlaps)
                contact.SeenInStep = contact.Twin.SeenInStep = step;
            return;
        }

        Vector2 travel = a.Travel - b.Travel;
        float share = 0;
        bool ranInto =
            travel.LengthSquared() > ShortestSweep * ShortestSweep && a.Outline.RanInto(b.Outline, travel, out share);
        if (overlaps || ranInto)
            Begin(a, b, share);

        // What was only brushed in passing must be looked at again, even if nothing moves any more.
        if (ranInto && !overlaps)
            (a.Travel != Vector2.Zero ? a : b).Invalidate();
    }

    private void Begin(Collider a, Collider b, float share)
    {
        if (a.Serial > b.Serial)
            (a, b) = (b, a);
        Contact contact = spare.TryPop(out Contact? used) ? used : Contact.NewPair();
        contact.Link(a, b);
        contact.Twin.Link(b, a);
        contact.BegunInStep = contact.SeenInStep = contact.Twin.SeenInStep = step;
        meetings.Add(new(share, (long)a.Serial << 32 | (uint)b.Serial, a, b));
        if (WantsStay(a) || WantsStay(b))
        {
            contact.StayIndex = staying.Count;
            staying.Add(contact);
        }
    }

    private void EndUnseenContacts(Collider collider)
    {
        for (Contact? contact = collider.FirstContact, next; contact != null; contact = next)
        {
            next = contact.Next;
            if (contact.SeenInStep != step)
                End(contact);
        }
    }

    private void End(Contact contact)
    {
        notices.Enqueue(new(Hook.TriggerExit, contact.Owner, contact.Other));
        StopStaying(contact);
        StopStaying(contact.Twin);
        contact.Unlink();
        contact.Twin.Unlink();
        spare.Push(contact);
    }

    private void StopStaying(Contact contact)
    {
        if (contact.StayIndex < 0)
            return;
        Contact last = staying[contact.StayIndex] = staying[^1];
        last.StayIndex = contact.StayIndex;
        staying.RemoveAt(staying.Count - 1);
        contact.StayIndex = -1;
    }

    /// <summary>A trigger hook that waits to be delivered.</summary>
    private readonly record struct Notice(Hook Hook, Collider A, Collider B);

    /// <summary>A new overlap. They are told in the order they happened, so a shot meets the wall before what is behind it.</summary>
    private readonly record struct Meeting(float Share, long Order, Collider A, Collider B) : IComparable<Meeting>
    {
        public int CompareTo(Meeting other) =>
            Share == other.Share ? Order.CompareTo(other.Order)
            : Share < other.Share ? -1
            : 1;
    }
}
