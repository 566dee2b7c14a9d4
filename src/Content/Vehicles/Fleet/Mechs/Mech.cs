/*
 * Builds two walking machines that the player can board: one with a jetpack, one with wheels that
 * can roll. Driven does the common work, from arms and triggers to seat, ladder and camera, and
 * each template method then adds its own way of getting about. Weapons are aimed at enemies and
 * vehicles.
 */
using App.Spawn;
using Content.Vehicles.Assembly;
using Content.Vehicles.Bodywork;
using static Content.Things.Placing;

namespace Content.Vehicles.Fleet.Mechs;

/// <summary>The Strider: as high as a house, steps that one feels, and a jetpack for everything that is higher.</summary>
static class Mech
{
    [Template("Vehicles/mech")]
    static SceneObject Strider()
    {
        // Used twice, for the body and for the jetpack, so that their colours agree.
        var look = new MechLook(Palette.Teal, Palette.Orange);
        var mech = Driven("mech", look, hasWheels: false);
        mech.AddAll(MechParts.Jetpack(mech, look));
        return mech;
    }

    /// <summary>Its cousin stays on the ground, and is gone before anybody has turned round.</summary>
    [Template("Vehicles/rollerMech")]
    static SceneObject Tumbler()
    {
        // The wheels asked for here go with the MechRoller added next; a mech without them gets no
        // roller.
        var mech = Driven("rollerMech", new(Palette.Violet, Palette.Yellow), hasWheels: true);
        mech.AddAll(new MechRoller
        {
            m_MaxForwardSpeed = 24, activationSound = Resources.Load<AudioClip>("Sounds/Mechs/Servo"),
            deactivationSound = Resources.Load<AudioClip>("Sounds/Mechs/Servo"),
        });
        return mech;
    }

    /// <summary>
    /// Each arm carries two weapons and one trigger. The racks must be ready before Complete, which
    /// takes them in and returns the hub where seat, ladder and camera are entered.
    /// </summary>
    static SceneObject Driven(string name, MechLook look, bool hasWheels)
    {
        var guns = GunRack.Build("Left arm", 1.3f, [Tags.Enemy, Tags.Vehicle], GunRack.Bullets("Rotary gun", 26, 1.4f, 0),
            MechParts.Scatter());
        var rockets = GunRack.Build("Right arm", 1, [Tags.Enemy, Tags.Vehicle], GunRack.Shells("Rockets", 300, 0.8f, 0), MechParts.Salvo());
        guns.GiveTrigger(VehicleType.Mech, "MechPrimaryAttack", freedom: 40);
        rockets.GiveTrigger(VehicleType.Mech, "MechSecondaryAttack", freedom: 40);
        var mech = new SceneObject(name) { Tag = Tags.Vehicle, Layer = Layers.Impact };
        var hub = MechParts.Complete(mech, look, guns, rockets, hasWheels, health: 3200);
        // The seat is 3 up, hence a ladder that reaches 3.8 from the ground at the left side.
        var (seat, handle) = (Rider.Place("Sit Point", new(0, 3, 0)), Rider.Ladder(new(-1.9f, 0, -0.1f), reach: 3.8f));
        mech.Children.Add([seat, handle]);
        (hub.sitPoint, hub.handleTrigger, hub.mechManager) = (seat.Transform, handle.Transform, new());
        hub.cameraViewSetting = new() { distance = 13, height = 5.2f };
        // The manager added here is the one the hub already points to; a fresh one would leave the
        // hub with a manager that is not on the mech.
        mech.AddAll(hub.mechManager, new PlayerMechController(), new Ditching(), new RandomVehicleDestroyer(),
            VehicleParts.Detour(new(2.6f, 2, 2)));
        return mech;
    }
}
