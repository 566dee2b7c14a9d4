namespace App.Core;

/// <summary>Hides its object until somebody shows it.</summary>
public sealed class startDisableObj : Component
{
    protected override void OnCreated() => Object.Active = false;
}
