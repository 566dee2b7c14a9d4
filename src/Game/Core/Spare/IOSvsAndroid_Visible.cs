namespace App.Core;

/// <summary>Hides what is meant for another system.</summary>
public sealed class IOSvsAndroid_Visible : Component
{
    public bool Android;

    protected override void OnCreated() => Object.Active = Android;
}
