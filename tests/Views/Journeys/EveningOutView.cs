/*
 * Frames an evening out: the hero is equipped, comes by car, walks to a door and enters, and after
 * the evening the street is shown again with his car, his gun and the power film. Derived classes
 * supply the door through Behind and the steps inside through Evening. PackUp and ComeByCar run
 * before the door, so that the pictures taken at home can show what survived two changes of scene.
 */
using App;
using App.AI;
using App.Core;
using App.Dogs;
using App.Player;
using App.Save;
using App.Spawn;
using App.Vehicles;

namespace Views.Journeys;

/// <summary>
/// From the street through a marked door, an hour behind it as a newcomer spends it, and back to the street with all that one had.
/// </summary>
public abstract class EveningOutView : View
{
    public override string Scene => SceneNames.GameScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f), Do(PackUp), Do(ComeByCar), Wait(0.5f), Do(GetOut), Wait(1), .. WalkUp, Picture("street"), Press(Key.E),
        Arrive(Behind.GetSceneName()!), Picture("inside"),
        .. Evening,
        Arrive(SceneNames.GameScene), Picture("home"), TurnToCar, Wait(0.3f), Picture("his car"),
        Press(Key.Tab), Wait(0.4f), Hold(Key.MouseLeft), Wait(0.4f), Picture("armed"), Release(Key.MouseLeft),
        Press(Key.Digit1), Film("power", frames: 4, secondsBetween: 0.4f),
        Face(0), Hold(Key.W), Wait(1.5f), Release(Key.W), Picture("on the way"),
    ];

    /// <summary>
    /// Names both the door, as "Way to" and this value, and the scene that E must lead to.
    /// </summary>
    protected abstract SceneType Behind { get; }

    /// <summary>Metres before the door, where nothing stands.</summary>
    protected virtual float ParkedAhead => 9;

    /// <summary>
    /// Starts inside, and has to end with whatever sets off the return to the street.
    /// </summary>
    protected abstract IReadOnlyList<Step> Evening { get; }

    static PlayerSaveEntity Save => World.Find<SaveEntities>()!.PlayerSave;

    static bool IsAtDoor => ServiceLocator.GetPlayerModel().PlayerMonitor!.InteractiveObjectSensor.InteractiveObject.Exists();

    Transform Door => World.FindByName("Way to " + Behind)!.Transform;

    /// <summary>
    /// Starts eight metres straight before the door and holds W until the sensor has something to
    /// interact with, for four seconds at most.
    /// </summary>
    IReadOnlyList<Step> WalkUp =>
    [
        stage =>
        {
            var inwards = Door.EulerAngles.Y + 180;
            Put(Door.Position + Door.Forward * 8 + Vector3.UnitY * 0.3f, inwards)(stage);
            Face(inwards)(stage);
        },
        Hold(Key.W), Await(static () => IsAtDoor, 4), Release(Key.W), Wait(0.6f),
    ];

    /// <summary>With a dent in it, and not quite unnoticed.</summary>
    void ComeByCar()
    {
        var (door, hero) = (Door, World.FindByTag(Tags.Player)!);
        // Seven metres to the side, which keeps the car out of the straight line that WalkUp
        // takes.
        var place = door.Position + door.Forward * ParkedAhead + door.Right * 7 + Vector3.UnitY * 0.3f;
        var car = World.Find<VehicleSpawner>()!.SpawnVehicle(place, World.Find<PrefabsManager>()!.GetVehicle("saloon"))!;
        // Turned before the dent is made, because the dent is placed along the car's own forward
        // axis: two metres behind its middle, pushed 0.35 metres forwards.
        car.Transform.Rotation = Maths.LookRotation(door.Right);
        car.Find<Deformation>()!.body!.Deform(car.Transform.Position - car.Transform.Forward * 2 + Vector3.UnitY * 0.7f,
            car.Transform.Forward * 0.35f);
        hero.Find<CarDriver>()!.RunDirectlySitting(car.Find<VehicleComponents>()!);
        Want(stars: 1);
    }

    static Step TurnToCar => static stage =>
    {
        // Searched anew, as the street has been loaded again since he parked. ComeByCar's car is
        // recognised by being stolen; if none is, this fails.
        var car = World.FindAll<VehicleComponents>().First(static vehicle => vehicle.IsStolen);
        var way = car.Transform.Position - World.FindByTag(Tags.Player)!.Transform.Position;
        Face(Maths.EulerOf(Maths.LookRotation(way)).Y)(stage);
    };

    static void GetOut() => World.FindByTag(Tags.Player)!.Find<CarDriver>()!.Stop();

    /// <summary>Some cash, a gun or two and a dog.</summary>
    static void PackUp()
    {
        // Not saved yet: the one Save at the end writes money, guns and dog together.
        Save.Earn(1000, autoSave: false);
        // At most four guns; those without an entry in the save are passed over.
        foreach (var gun in SettingsManager.WeaponSettings.Items.Take(4))
            if (Save.GetGunSave(gun.GunType) is { } known)
                (known.buyed, known.ammo) = (true, 60);
        (Save.dogs[0].isOwned, Save.dogs[0].Slot) = (true, (int)DogManager.DogSlot.Primary);
        Save.Save();
    }
}
