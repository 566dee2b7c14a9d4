namespace App.Util;

/// <summary>Passes on who enters, stays in and leaves its collider to the one component that uses it.</summary>
public sealed class Trigger : Component
{
    public Action<Collider>? Enter { get; set; }

    /// <summary>In every physics step.</summary>
    public Action<Collider>? Stay { get; set; }

    public Action<Collider>? Exit { get; set; }

    public void SetActiveCollider(bool isActive)
    {
        if (TryFind(out Collider? collider))
            collider.Enabled = isActive;
    }

    protected override void OnTriggerEnter(Contact contact) => Enter?.Invoke(contact.Other);

    protected override void OnTriggerStay(Contact contact) => Stay?.Invoke(contact.Other);

    protected override void OnTriggerExit(Contact contact) => Exit?.Invoke(contact.Other);
}
