namespace App.Vehicles;

/// <summary>What a jet does to people, vehicles and windows.</summary>
sealed class JetVictims(Cannon cannon)
{
    /// <summary>Of a limb that lies there, metres a second of whoever falls, and what a step in the water costs.</summary>
    const float LimbPush = 150, FallSpeed = 4, Damage = 5;

    /// <summary>Newton seconds on each splinter of a window.</summary>
    const float WindowForce = 3;

    /// <summary>Wrecks burn like vehicles, and are fallen parts of them.</summary>
    static readonly WhoIsItemDefinition[] mask =
        WhoIsMasks.MergeMasks(WhoIs.Masks.FiretruckWater, [WhoIs.Entities.FallenVehiclePart]);

    readonly SceneObject vehicle = VehicleComponents.CarrierOf(cannon.Object);

    Vector3 Forward => cannon.Transform.Forward;

    /// <summary>Neither the vehicle that carries it, nor its windows, nor anybody aboard.</summary>
    public bool IsVictim(Collider other)
    {
        var thing = WhoIs.Resolve(other, mask).GameObject.OrNull() ?? FragmentablePart.TryGetFragmentablePart(other).OrNull()?.Object;
        return thing.Exists() && thing != vehicle && !thing.IsBelow(vehicle);
    }

    /// <param name="used">Those who have been hit in this step.</param>
    public void Hit(Collider other, HashSet<Transform> used)
    {
        Burst(FragmentablePart.TryGetFragmentablePart(other));
        var found = WhoIs.Resolve(other, mask, used);
        if (found.IsEmpty)
            return;
        var thing = found.GameObject!;
        if (found.Compare(WhoIs.Entities.Vehicle) || found.Compare(WhoIs.Entities.FallenVehiclePart))
            HitVehicle(other, thing);
        else if (found.Compare(WhoIs.Masks.AllRagdollableHumans))
            HitPerson(other, thing);
        // A bicycle or a board: its rider is swept off.
        else if ((thing.Find<VehicleComponents>()
            .OrNull()?.KickOffCurrentDriver(relocateCharacter: false, relocateForward: false)).OrNull() is { } rider)
        {
            Burn(rider.Object);
            Throw(rider.Object);
            Hurt(rider.Object);
        }
    }

    void HitVehicle(Collider other, SceneObject thing)
    {
        if (other.Object.Tag == Tags.VehicleCollider)
            Burst(other.Find<FragmentablePart>());
        if (!cannon.throwingAcid)
            thing.Find<FireManager>().OrNull()?.CoolDown(Time.PhysicsStep);
    }

    void HitPerson(Collider other, SceneObject person)
    {
        Burn(person);
        if (other.Object.Tag == Tags.RagdollPart)
        {
            other.Find<Body>().OrNull()?.AddForce(Forward * LimbPush);
            return;
        }
        if (cannon.ignorePlayerRagdoll && person.Tag == Tags.Player)
            return;
        Throw(person);
        if (!cannon.throwingAcid)
            Hurt(person);
    }

    void Burn(SceneObject person)
    {
        if (cannon.throwingAcid)
            person.Find<HumanFireManager>().OrNull()?.StartFire(null, acidType: true);
    }

    void Throw(SceneObject person)
    {
        if (person.Find<RagdollHelper>().OrNull() is not { } body)
            return;
        body.Ragdolled = true;
        body.SetRagdollVelocity(Forward * FallSpeed);
    }

    static void Hurt(SceneObject person) => person.Find<Health>().OrNull()?.ApplyDamage(Damage, DamageTypes.FiretruckWater, null);

    void Burst(FragmentablePart? window)
    {
        // The splinters fly out to whoever sprays, and not at those inside.
        if (window.Exists())
            window.Explode(cannon.Transform.Position - window.Transform.Position, WindowForce);
    }
}
