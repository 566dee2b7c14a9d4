namespace App.Player;

/// <summary>Reports a severed body part's first touch of the ground.</summary>
public sealed class FleshTrigger : Component
{
    /// <summary>The touch was reported; clear it to hear of another.</summary>
    public bool bPlayed;

    public event Action<Collider>? _OnTriggerEnter;

    protected override void OnTriggerEnter(Contact contact)
    {
        if (_OnTriggerEnter is null || bPlayed || contact.Other.Object.Layer != Layers.Ground)
            return;
        _OnTriggerEnter(contact.Other);
        bPlayed = true;
    }
}
