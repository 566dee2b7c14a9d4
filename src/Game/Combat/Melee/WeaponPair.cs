namespace App.Weapons;

/// <summary>Keeps the second blade in step with the first: hidden with it, gone with it.</summary>
public sealed class WeaponPair : Component
{
    SceneObject? pair;
    bool wasSetUp;

    public void SetWeaponPair(SceneObject first)
    {
        pair = first;
        Object.Active = true;
        wasSetUp = true;
    }

    protected override void OnFrame()
    {
        if (!wasSetUp)
            return;
        if (!pair.Exists())
            Object.Destroy();
        else if (!pair.Active)
            Object.Active = false;
    }
}
