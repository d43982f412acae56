namespace Korvan.Game;

/// <summary>Remembers the vending machine within a body's reach and buys from it on request.</summary>
public sealed class _Sc_distributeurInteract : Component
{
    public _Sc_distributeur? _sc_distributeur;

    public bool isInTrigger => _sc_distributeur != null;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity.Tag != Tags.Distributeur)
            return;
        _sc_distributeur = other.Get<_Sc_distributeur>();
        if (_sc_distributeur is { canBeUse: true })
            Prompts.Show("interactionBuy", "interactionObjectMachine");
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.Entity.Tag != Tags.Distributeur)
            return;
        _sc_distributeur = null;
        Prompts.Hide();
    }

    public void PickUpAction()
    {
        if (_sc_distributeur == null || !_sc_distributeur.canBeUse)
            return;
        Prompts.Hide();
        _sc_distributeur.activateDistrib();
    }
}
