/*
 * Builds the computer-driven walking machine that hunts the player. Gun racks and lookout come
 * first; MechParts.Complete then fits out the bare object, and only after that are speed,
 * navigation, jetpack and the controlling mind added. It shares its racks and parts with the mechs
 * that are driven, but gets no seat, ladder or triggers.
 */
using Content.Vehicles.Assembly;
using Content.Vehicles.Fleet.Tanks;
using static Content.Things.Placing;

namespace Content.Vehicles.Fleet.Mechs;

/// <summary>The Strider in the colours of the law. It comes from above.</summary>
static class EnemyMech
{
    /// <summary>Metres. Where it stops, each of its guns reaches the hero.</summary>
    const float Reach = 41;

    [Template("Vehicles/enemyMech")]
    static SceneObject Build()
    {
        var look = new MechLook(Palette.Slate, Palette.Red);
        var guns = GunRack.Build("Left arm", 1.3f, [Tags.Player], GunRack.Bullets("Rotary gun", 6, 3.5f, Reach).Unloaded());
        var rockets = GunRack.Build("Right arm", 1, [Tags.Player], GunRack.Shells("Rockets", 70, 2.8f, Reach).Unloaded());
        var eyes = new SceneObject("Lookout").At(0, 4.1f, 0);
        var mech = new SceneObject("enemyMech") { Tag = Tags.Vehicle, Layer = Layers.Impact, Children = { eyes } };
        // Has to come before the search for MechController below: until now the mech holds nothing
        // but its lookout.
        MechParts.Complete(mech, look, guns, rockets, hasWheels: false, health: 2200).driverKickable = false;
        // The route finder stops 5 short of its goal, well within the Reach of both guns.
        var agent = new NavigationAgent { acceleration = 6, radius = 1.3f, stoppingDistance = 5 };
        GroundKinds.KeepToRoad(agent, offRoad: 5);
        mech.Find<MechController>()!.MaxForwardSpeed = 5.5f;
        mech.Children.Add(TankParts.Underside(new(2.4f, 0.6f, 2.4f)));
        mech.AddAll(agent, MechParts.Jetpack(mech, look), new DestroyGameObject { vehicle = true },
            new MechAIController { raycastPosition = eyes.Transform });
        return mech;
    }
}
