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

    /// <summary>Looks through the shorter list, as a wall may touch hundreds of shots.</summary>
    public static Contact? Between(Collider a, Collider b)
    {
        if (a.ContactCount > b.ContactCount)
            (a, b) = (b, a);
        Contact? contact = a.FirstContact;
        while (contact != null && !ReferenceEquals(contact.Other, b))
            contact = contact.Next;
        return contact;
    }

    public void Link(Collider owner, Collider other)
    {
        (Owner, Other, Previous, Next) = (owner, other, null, owner.FirstContact);
        Next?.Previous = this;
        owner.FirstContact = this;
        owner.ContactCount++;
    }

    public void Unlink()
    {
        if (Previous == null)
            Owner.FirstContact = Next;
        else
            Previous.Next = Next;
        Next?.Previous = Previous;
        Owner.ContactCount--;
        Owner = Other = null!;
    }
}
