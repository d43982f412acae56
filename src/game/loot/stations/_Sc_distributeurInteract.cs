namespace Korvan.Game;

/// <summary>Remembers the vending machine within a body's reach and buys from it on request.</summary>
public sealed class _Sc_distributeurInteract : Component
{
    private const string Prompt = "interactionBuy";

    public _Sc_distributeur? _sc_distributeur;

    public bool isInTrigger => _sc_distributeur != null;

    internal string? CurrentPrompt => _sc_distributeur != null && _sc_distributeur.canBeUse ? Prompt : null;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Entity.Tag != Tags.Distributeur)
            return;
        _sc_distributeur = other.Get<_Sc_distributeur>();
        if (CurrentPrompt != null)
            Prompts.Show(Prompt, "interactionObjectMachine");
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
        _sc_distributeur.activateDistrib();
        Prompts.Hide();
    }
}
