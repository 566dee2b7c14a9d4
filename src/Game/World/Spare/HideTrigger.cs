namespace App.Util;

/// <summary>Vanishes when the player comes, and isn't there at all once the first steps are learnt.</summary>
public sealed class HideTrigger : Component
{
    const string TutorialKey = "tutorial";

    protected override void OnFirstFrame()
    {
        if (Preferences.GetInt(TutorialKey) == 1)
            Object.Active = false;
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Object.Tag == Tags.Player)
            Object.Active = false;
    }
}
