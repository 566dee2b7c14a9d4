namespace App.Vehicles;

/// <summary>Throws the turret off a wreck.</summary>
public sealed class TankTowerDestroyEffect : Component
{
    public Body? towerRigidbody;

    /// <summary>Metres a second: up, and at most to any side.</summary>
    const float Up = 15, Aside = 5;

    /// <summary>Seconds that it lies about.</summary>
    const float Stays = 12;

    protected override void OnFirstFrame()
    {
        Enabled = false;
        if (!towerRigidbody.Exists())
            return;
        var tower = towerRigidbody.Object;
        tower.SetParent(null);
        tower.Tag = Tags.Untagged;
        towerRigidbody.Velocity = (Find<Body>().OrNull()?.Velocity ?? default)
            + Transform.Up * Up + Transform.Right * Chance.Range(-Aside, Aside) + Transform.Forward * Chance.Range(-Aside, Aside);
        tower.Destroy(Stays);
    }
}
