namespace App.Util;

/// <summary>Logs what a trigger feels, for whoever tries one out.</summary>
public sealed class ColliderTester : Component
{
    protected override void OnTriggerEnter(Contact contact) => Log.Info("Enter " + contact.Other.Object.Name);

    protected override void OnTriggerStay(Contact contact) => Log.Info("Stay " + contact.Other.Object.Name);
}
