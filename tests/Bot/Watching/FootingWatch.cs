using Content.City.Plan;

namespace Bots;

/// <summary>Looks where people and cars are: on the ground, and neither below it, nor above it, nor in a wall or in each other.</summary>
sealed class FootingWatch(Findings findings)
{
    /// <summary>Metres below which there is nothing: under the streets and ponds, and under the bottom of the sea.</summary>
    const float Underground = -1.2f, SeaBottom = -12;

    /// <summary>Metres a second that no fall, rope or engine gives anything.</summary>
    const float Fastest = 120;

    /// <summary>Seconds for which somebody may be where he shouldn't: falling, or pushed by a car.</summary>
    const float Allowed = 3;

    /// <summary>Metres above the ground at which nobody stands on it any more, and a second of those who don't fall.</summary>
    const float Step = 1.2f, Resting = 0.5f;

    /// <summary>The share from which on a car stands on its wheels.</summary>
    const float Upright = 0.9f;

    static readonly string[] boards = [Tags.Bicycle, Tags.Gyroboard, Tags.Skateboard];
    static readonly int walls = Layers.Mask(Layers.Default, Layers.Climbable, Layers.Ground), vehicleMask = Layers.Mask(Layers.Impact);

    readonly Lasting lasting = new();
    readonly List<SceneObject> found = new(32);
    readonly Collider[] touched = new Collider[16];

    public void Forget() => lasting.Forget();

    public void Look(List<SceneObject> people, List<SceneObject> vehicles, Bot bot)
    {
        Check(bot.Hero.HeroObject!, bot);
        foreach (var person in people)
        {
            Check(person, bot);
            if (!person.Parent.Exists() && person.Find<Health>().OrNull()?.Dead() == false
                && person.Find<RagdollHelper>().OrNull()?.Ragdolled != true)
                CheckPerson(person);
        }
        foreach (var vehicle in vehicles)
        {
            Check(vehicle, bot);
            if (!vehicle.Parent.Exists())
                CheckVehicle(vehicle);
        }
        foreach (var tag in boards)
        {
            World.FindAllByTag(tag, found);
            foreach (var board in found)
                Check(board, bot);
        }
    }

    void Check(SceneObject thing, Bot bot)
    {
        var place = thing.Transform.Position;
        if (!float.IsFinite(place.X + place.Y + place.Z + thing.Transform.Rotation.LengthSquared()))
            findings.Add("without a place", Account.Of(thing));
        else if (thing.Find<Body>().OrNull()?.Velocity is { } speed && speed.Length() > Fastest)
            findings.Add("hurled away",
                $"{Account.Of(thing)} by {speed:0}, {Account.Doing(thing)}, the hero at {bot.Position:0} ({bot.Doing}, {bot.Mode})");
        else if (SceneLoader.ActiveScene.Name == SceneNames.GameScene && !IsSwallowed(thing)
            && place.Y < (CityLayout.Grid.Contains(place) ? Underground : SeaBottom))
            findings.Add("below the ground", $"{Account.Of(thing)}, the hero at {bot.Position:0} ({bot.Doing}, {bot.Mode})");
    }

    /// <summary>By a worm hole, and gone in a moment.</summary>
    static bool IsSwallowed(SceneObject thing) => thing.Find<Body>().OrNull() is { isKinematic: true, frozen: FrozenAxes.Position };

    void CheckPerson(SceneObject person)
    {
        var feet = person.Transform.Position;
        var rests = MathF.Abs(person.Find<Body>().OrNull()?.Velocity.Y ?? 0) < Resting;
        Note(person, "in the air",
            rests && feet.Y > Step && !PhysicsQuery.Line(feet + Vector3.UnitY * 0.3f, feet - Vector3.UnitY * Step, out _,
            walls | vehicleMask, Triggers.Ignore));
        Note(person, "person in a wall",
            IsIn(walls, PhysicsQuery.OverlapSphere(feet + Vector3.UnitY * 1.1f, 0.08f, touched, walls, Triggers.Ignore)));
        Note(person, "person in a car",
            IsIn(vehicleMask,
                PhysicsQuery.OverlapSphere(feet + Vector3.UnitY * 0.8f, 0.08f, touched, vehicleMask, Triggers.Ignore), person));
    }

    void CheckVehicle(SceneObject vehicle)
    {
        if (!Hull.Has(vehicle))
            return;
        Note(vehicle, "car in a wall", IsIn(walls, Hull.Overlap(vehicle, touched, walls)));
        Note(vehicle, "car sunk into the ground", vehicle.Transform.Up.Y > Upright && IsSunk(vehicle));
        Note(vehicle, "car in a car", IsIn(vehicleMask, Hull.Overlap(vehicle, touched, vehicleMask), vehicle));
    }

    /// <summary>One of its wheels is. The middle of a car may hang over a kerb.</summary>
    static bool IsSunk(SceneObject vehicle)
    {
        const float Give = 0.1f;
        foreach (var wheel in vehicle.FindAllBelow<Wheel>())
        {
            var middle = wheel.Pose.Position;
            if (PhysicsQuery.Line(middle + Vector3.UnitY * wheel.radius, middle - Vector3.UnitY * (wheel.radius - Give), out var ground,
                walls, Triggers.Ignore) && !IsLoose(ground.Collider))
                return true;
        }
        return false;
    }

    /// <summary>What moves along with somebody is his own, and a lamp that has fallen onto a bonnet is no wall.</summary>
    bool IsIn(int mask, int count, SceneObject? self = null)
    {
        for (var i = 0; i < count; i++)
            if (touched[i].Object.Root is var other && other != self && (mask == vehicleMask ? Hull.Has(other) : !IsLoose(touched[i])))
            {
                touched[0] = touched[i];
                return true;
            }
        return false;
    }

    static bool IsLoose(Collider thing) => thing.Body.OrNull() is { isKinematic: false };

    void Note(SceneObject thing, string fault, bool isSo)
    {
        if (lasting.IsTooLong(thing, fault, isSo, Allowed))
            findings.Add(fault, $"{Account.Of(thing)}, {Account.Doing(thing)}, at {touched[0].OrNull()?.Object.Name}, "
                + $"{thing.Transform.Up.Y:0.0} upright, moving by {thing.Find<Body>().OrNull()?.Velocity:0.0}");
    }
}
