namespace App.Vehicles;

/// <summary>Hands an aeroplane over to whoever flies it.</summary>
public sealed class AirplaneManager : Component
{
    AirplaneController controller = null!;

    /// <summary>The pilot; null when nobody flies it.</summary>
    public SceneObject? Owner { get; private set; }

    public bool IsActive => Owner.Exists();

    protected override void OnCreated() => controller = this.GetComponentSafe<AirplaneController>()!;

    public void Activate(SceneObject pilot)
    {
        controller.SetIsActive(true);
        Owner = pilot;
    }

    public void Deactivate()
    {
        if (!Owner.Exists())
            return;
        controller.SetIsActive(false);
        Owner = null;
    }
}
