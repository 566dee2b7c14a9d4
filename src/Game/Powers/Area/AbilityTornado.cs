namespace App.Powers;

/// <summary>Calls up a storm where the player aims.</summary>
public sealed class AbilityTornado : Ability
{
    /// <summary>Seconds in which the storm dissolves.</summary>
    const float DissolvingSeconds = 2;

    static readonly WhoIsItemDefinition[] allHumasDef = WhoIsMasks.SubtractMask(
        WhoIsMasks.MergeMasks(WhoIs.Masks.AllHumans, WhoIs.Masks.AllRagdollableHumans), WhoIs.Masks.Boss);

    public AbilitySounds sounds = new();

    /// <summary>The storm.</summary>
    public SceneObject? hurricaneTemplate;

    /// <summary>Metres from its foot; what is farther away is drawn back.</summary>
    public float maxDistance = 15;

    SceneObject? tornadoInstance;
    Tornado? tornado;

    public override float GetFinalDamage() =>
        Settings.baseDamage + Settings.baseDamage * PlayerOwner.GetAttributeValuePercentual(AttributeType.TornadoDamage);

    protected override void OnActivated(Vector3 position)
    {
        End();
        position = GroundBelow(position);
        tornadoInstance = hurricaneTemplate!.Instantiate(position, Quaternion.Identity);
        tornado = tornadoInstance.GetComponentSafe<Tornado>();
        tornado.OrNull()?.Initialize(allHumasDef, position, sounds, Owner, maxDistance, Settings.radius, GetFinalDamage());
        tornadoInstance.Active = false;
    }

    protected override void OnCastingFinished()
    {
        if (!IsRunning || !tornado.Exists())
            return;
        tornadoInstance!.Active = true;
        tornado.Activate();
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        End();
    }

    protected override void OnDestroyed() => End();

    protected override float GetEnergyConsumationModifier() => PlayerOwner.GetAttributeValuePercentual(AttributeType.TornadoEnergyCost);

    /// <summary>At any time: a new storm takes the place of the last one.</summary>
    protected override bool CanActivate() => true;

    void End()
    {
        tornado.OrNull()?.Deactive();
        tornadoInstance.Destroy(DissolvingSeconds);
        (tornado, tornadoInstance) = (null, null);
    }
}
