namespace App.Util;

/// <summary>
/// Shows and hides a group of objects when the player comes in: once and for good or, to save work, only while he is inside.
/// </summary>
public sealed class HideTriggers : Component
{
    public SceneObject?[] objekty = [];

    /// <summary>Whether the object at the same place is shown.</summary>
    public bool[] volba = [];

    /// <summary>Everything is hidden while the player is elsewhere.</summary>
    public bool optimalization;

    /// <summary>The player is inside.</summary>
    public bool Enter;

    public void Hide() => Object.Active = false;

    protected override void OnFirstFrame()
    {
        if (optimalization)
            HideAll();
    }

    protected override void OnTriggerStay(Contact contact)
    {
        if (Enter || contact.Other.Object.Tag != Tags.Player)
            return;
        Enter = true;
        for (var i = 0; i < objekty.Length; i++)
            objekty[i].SetActiveSafe(volba[i]);
        if (!optimalization)
            Hide();
    }

    protected override void OnTriggerExit(Contact contact)
    {
        if (!optimalization || contact.Other.Object.Tag != Tags.Player)
            return;
        Enter = false;
        HideAll();
    }

    void HideAll()
    {
        foreach (var thing in objekty)
            thing.SetActiveSafe(false);
    }
}
