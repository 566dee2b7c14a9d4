namespace App.GUI;

/// <summary>Stands there only while another copy of the game has the saved progress, so that nobody plays on for nothing.</summary>
public sealed class UnsavedNotice : Component
{
    protected override void OnCreated() => Object.Active = Preferences.IsTaken;
}
