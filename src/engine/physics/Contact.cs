namespace Korvan.Engine;

/// <summary>One collider's side of a lasting overlap, and a link in its list of them.</summary>
internal sealed class Contact
{
    public Collider Owner = null!;
    public Collider Other = null!;
    public Contact Twin = null!;
    public Contact? Previous,
        Next;
    public long SeenInStep,
        BegunInStep;

    /// <summary>Its place among the contacts that raise stay, or -1.</summary>
    public int StayIndex = -1;

    public static Contact NewPair()
    {
        var contact = new Contact();
        contact.Twin = new Contact { Twin = contact };
        return contact;
    }

    /// <summary>Leaves each of a collider's contacts with the other party, so that finding one takes no search.</summary>
    public static void MarkAllOf(Collider owner)
    {
        for (Contact? contact = owner.FirstContact; contact != null; contact = contact.Next)
            contact.Other.Mark = contact;
    }

    /// <summary>The contact between a collider whose contacts were marked last and another. Older marks are told by their ends.</summary>
    public static Contact? Between(Collider marked, Collider other) =>
        other.Mark is { } mark && ReferenceEquals(mark.Owner, marked) && ReferenceEquals(mark.Other, other)
            ? mark
            : null;

    public void Link(Collider owner, Collider other)
    {
        (Owner, Other, Previous, Next) = (owner, other, null, owner.FirstContact);
        Next?.Previous = this;
        owner.FirstContact = this;
    }

    public void Unlink()
    {
        if (Previous == null)
            Owner.FirstContact = Next;
        else
            Previous.Next = Next;
        Next?.Previous = Previous;
        Owner = Other = null!;
    }
}
