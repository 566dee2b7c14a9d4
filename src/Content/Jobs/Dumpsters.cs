/*
 * Sets up the dumpsters and the landfill from the places in the city plan. Each dumpster place
 * holds a fresh dumpster and a hidden wreck under one DumpsterController. The fresh one gathers
 * its colliders, lids, marks, guide and particles in ContainerParameters, through which they are
 * reached. Its animator finds the lids and the marks by name, so the names in the clips and those
 * of the objects must stay the same.
 */
using Content.City.Ground;
using Content.City.Plan;
using Content.Vehicles.Bodywork;
using Engine.Particles.Emitters;
using static App.Vehicles.GarbageSettings;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Jobs;

/// <summary>
/// Dumpsters at the kerb, with a long side towards whoever comes along the street, and the landfill. In a dumpster's own frame the
/// traffic comes from the left.
/// </summary>
static class Dumpsters
{
    /// <summary>Metres from the middle of a truck that comes straight up to a dumpster to the lines beside it.</summary>
    const float LaneHalf = 1.5f;

    static readonly Color green = Palette.Green.Darker(0.35f);

    /// <summary>
    /// Shared by the frame around the dumpster and the stripes on the street, so both glow in one
    /// colour.
    /// </summary>
    static readonly Material markPaint = new() { Name = "Dumpster mark", color = Palette.Orange, glow = 1 };

    public static SceneObject Build() => new("Dumpsters")
    {
        Children =
        {
            CityLayout.Places.Where(place => place.Kind == PlaceKind.Dumpster).Select(place => Place().At(place.Position, place.Yaw)),
            Landfill(CityLayout.Place(PlaceKind.Landfill)),
        },
    };

    [Asset("Animators/Dumpster")]
    static AnimatorController Moves() => new("Dumpster")
    {
        Layers =
        {
            new("Base Layer")
            {
                // Key times are fractions of a clip's length: the closed clip lasts 0.1 and still
                // has a key at 1. When emptied, the lids start to move at 0.25, stand open at 115
                // degrees from 0.36 to 0.6 and are shut at 0.75. That clip alone does not loop.
                States =
                {
                    new(DumpsterDefaultAnimationName, Lids("Closed", 0.1f, (0, 0), (1, 0))) { loop = true },
                    new(DumpsterBlinkingAnimationName,
                        new PartClip("Pulse",
                            1) { Tracks = { ["Marks"] = { { 0, PartPose.Rest }, { 0.5f, new PartPose { Size = new(1.12f) } },
                                { 1, PartPose.Rest } } } }) { loop = true },
                    new(DumpsterUpAnimationName,
                        Lids("Lids open", DumpsterUpAnimationDelay, (0, 0), (0.25f, 0), (0.36f, -115), (0.6f, -115), (0.75f, 0))),
                },
            },
        },
    };

    [Template("Things/Dumpster")]
    static SceneObject Place()
    {
        var fresh = Dumpster();
        // Starts inactive beside the fresh one. Squashed to 0.6 of its height, the tub reaches
        // from about 0.1 to 0.73, and the box collider from 0.1 to 0.8. With a body of its own the
        // wreck can be pushed about.
        var wreck = new SceneObject("Wreck")
        {
            Active = false, Layer = Layers.Impact,
            Components =
            {
                new MeshRenderer { mesh = Tub().Scaled(1, 0.6f, 0.9f), material = Resources.Load<Material>("BurnedMaterial")! },
                new BoxCollider { center = new(0, 0.45f, 0), size = new(1.2f, 0.7f, 1.8f) }, new Body { mass = 300 },
            },
        };
        // The controller sits on the parent, so it stays active whichever of the two children is
        // switched off.
        return new("Dumpster place")
        {
            Components = { new DumpsterController { FreshDumpster = fresh, Wreck = wreck } }, Children = { fresh, wreck }
        };
    }

    static SceneObject Dumpster()
    {
        // Each lid is 0.96 wide and its middle lies 0.5 off the centre, which leaves a slit of
        // 0.04 between the two.
        var (left, right) = (Lid("Left lid", -0.5f), Lid("Right lid", 0.5f));
        var (pouring, stink) = (Pouring(), Stink());
        var marks = new SceneObject("Marks") { Active = false, Components =
            { new MeshRenderer { mesh = Frame(), material = markPaint, castsShadow = false } } };
        var guide = Guide();
        // The animator moves the children of this object by their names. A lid or the marks placed
        // elsewhere, or renamed, would no longer follow the clips.
        var look = new SceneObject("Look")
        {
            Components = { new MeshRenderer { mesh = Tub(), material = Paintwork.Trim },
                new Animator { controller = Resources.Load<AnimatorController>("Animators/Dumpster"), rootMotion = false } },
            Children = { left, right, marks },
        };
        var solid = new BoxCollider { center = new(0, 0.65f, 0), size = new(1.15f, 1.2f, 1.95f) };
        // Both are triggers and stop nothing; only the solid box does. The room reaches 10 m to
        // either side along the street and 1.7 m across it, a little more than the 1.5 m to the
        // painted lines.
        var (contact, room) =
            (Zone(ContactColliderName, new(0, 0.6f, 0), new(2, 1, 2)), Zone("Room before it", new(0, 1, 0), new(20, 1.5f, 3.4f)));
        contact.Tag = Tags.Dumpster;
        room.Components.Add(new GarbageTruckDetectionController());
        // Where an approach ends. The AI point 8 m up the street, on the side the traffic comes
        // from, refers to it.
        var finish = new SceneObject("Finish").At(-0.35f, 0, 0, 90);
        // The fields called pulsing lines hold two different things: the left one the frame around
        // the dumpster, the right one the guide with its light and stripes. Both objects start
        // inactive.
        return new SceneObject(ReallyDumpsterName)
        {
            Tag = Tags.Dumpster, Layer = Layers.Impact,
            Components =
            {
                solid, new AudioSource
                {
                    clip = Resources.Load<AudioClip>("Sounds/Vehicles/Rubbish"), spatialBlend = 1, minDistance = 5, maxDistance = 50
                },
                new ContainerParameters
                {
                    MainCollider = solid, garbageTruckDetector = room, contactCollider = contact,
                    effects = [pouring.Find<ParticleSystem>()!], stinkEffect = stink.Find<ParticleSystem>(),
                    leftDoor = left, rightDoor = right, leftPulsingLine = marks, rightPulsingLine = guide,
                },
            },
            Children =
            {
                look, contact, room, finish, guide, pouring, stink,
                new SceneObject(AiPointName)
                {
                    Tag = Tags.Dumpster,
                    Components = { new AIPointController { finish = finish.Transform } },
                }.At(-8, 0, 0),
            },
        };
    }

    /// <summary>Room enough for a whole truck, which comes in backwards.</summary>
    static SceneObject Landfill(Place place)
    {
        // Copied before it is stretched, because the guide of each dumpster takes its light from
        // the same resource and needs it at its usual size.
        var light = Resources.Load<SceneObject>("Effects/JobMark")!.Copy();
        light.Transform.LocalScale = new(3, 1, 3);
        // Only the position across the ground comes from the plan; the height is replaced by that
        // of the block's slab. The trigger has a radius of 7 m.
        return new SceneObject(place.Name)
        {
            Tag = Tags.Dump, Layer = Layers.IgnoreRaycast,
            Components = { new SphereCollider { radius = 7, isTrigger = true }, new LandfillController { Effect = light } },
            Children = { light },
        }.At(place.Position with { Y = BlockSlab.Height }, place.Yaw);
    }

    static SceneObject Zone(string name, Vector3 center, Vector3 size) => new(name)
    {
        Layer = Layers.IgnoreRaycast, Components = { new BoxCollider { center = center, size = size, isTrigger = true } },
    };

    /// <summary>
    /// The mesh is moved by half its width, so the object's origin lies on the hinge at x = 0.6 and
    /// a roll swings the whole lid about that edge. At -115 degrees the free edge, 1.2 from the
    /// hinge, ends about 1.09 above it and 0.51 beyond it.
    /// </summary>
    static SceneObject Lid(string name, float z) => new SceneObject(name)
    {
        Components = { new MeshRenderer { mesh = Shapes.Block(1.2f, 0.07f, 0.96f, 0.02f).Moved(-0.6f, 0, 0).Tinted(Palette.Slate),
            material = Paintwork.Trim } },
    }.At(0.6f, 1.27f, z);

    static PartClip Lids(string name, float length, params (float At, float Roll)[] keys)
    {
        var clip = new PartClip(name, length);
        // Both lids get the same keys and so move as one. These names must match those given to
        // Lid.
        foreach (var lid in (string[])["Left lid", "Right lid"])
        {
            foreach (var (at, roll) in keys)
                clip.Tracks[lid].Add(at, PartPose.Turned(0, 0, roll));
        }
        return clip;
    }

    /// <summary>A light that is seen from afar, and on the street the way up to the dumpster, from either side.</summary>
    static SceneObject Guide()
    {
        var light = Resources.Load<SceneObject>("Effects/JobMark")!.Copy();
        // Six dashes, each 0.9 long and set 1.4 apart, which leaves gaps of 0.5. Two such rows,
        // 1.5 m to each side of the middle, mark a lane 3 m wide.
        var stripes = Box(Color.White, 0.9f, 0.03f, 0.16f, 2, 0.03f).Row(6, 1.4f);
        return new("Guide")
        {
            Active = false, Children = { light },
            Components =
            {
                new MeshRenderer
                {
                    mesh = Shapes.Combine(stripes.Moved(0, 0, LaneHalf), stripes.Moved(0, 0, -LaneHalf)).OnBothSides(),
                    material = markPaint, castsShadow = false,
                },
            },
        };
    }

    /// <summary>With a pocket for a tine at each end.</summary>
    static Mesh Tub() => Shapes.Combine(
        Shapes.Extrusion([new(-0.45f, 0.16f), new(-0.58f, 1.22f), new(0.58f, 1.22f), new(0.45f, 0.16f)], 1.9f)
            .Graded(green.Darker(0.3f), green),
        Box(green.Darker(0.2f), 1.1f, 0.2f, 0.2f, 0, 0.5f, 1.02f), Box(green.Darker(0.2f), 1.1f, 0.2f, 0.2f, 0, 0.5f, -1.02f),
        Box(Palette.Yellow, 0.02f, 0.2f, 0.6f, -0.56f, 0.8f), Box(Palette.Ink, 0.14f, 0.16f, 0.14f, 0.35f, 0, 0.75f),
        Box(Palette.Ink, 0.14f, 0.16f, 0.14f, -0.35f, 0, 0.75f),
        Box(Palette.Ink, 0.14f, 0.16f, 0.14f, 0.35f, 0, -0.75f), Box(Palette.Ink, 0.14f, 0.16f, 0.14f, -0.35f, 0, -0.75f));

    /// <summary>
    /// Four bars flat on the ground, a rectangle of 1.4 by 2.3. It is wider and longer than the tub
    /// with its pockets, so it shows all around.
    /// </summary>
    static Mesh Frame() => Shapes.Combine(
        Box(Color.White, 0.06f, 0.06f, 2.3f, 0.7f, 0.03f), Box(Color.White, 0.06f, 0.06f, 2.3f, -0.7f, 0.03f),
        Box(Color.White, 1.4f, 0.06f, 0.06f, 0, 0.03f, 1.15f), Box(Color.White, 1.4f, 0.06f, 0.06f, 0, 0.03f, -1.15f));

    /// <summary>Out of the open lids, whichever way they point.</summary>
    static SceneObject Pouring() => new SceneObject("Rubbish")
    {
        Components =
        {
            new ParticleSystem
            {
                // Does not start by itself; it waits to be played through the effects of
                // ContainerParameters. One run gives about 3 × 40 = 120 pieces, which the gravity
                // pulls back down.
                material = ParticleMaterials.Smoke, playOnEnable = false, loop = false, duration = 3, rate = 40,
                shape = new ConeShape { radius = 0.5f, angle = 12, axis = Vector3.UnitY },
                startLife = (0.7f, 1), startSpeed = (0.5f, 1.5f), startSize = (0.12f, 0.4f), startTurn = (0, 360),
                startColors = [Palette.Ink, Palette.Wood, Palette.Chalk, Palette.Leaf.Darker(0.3f)],
                gravity = 0.9f,
            },
        },
    }.At(0, 1.2f, 0);

    static SceneObject Stink() => new SceneObject("Smell")
    {
        Active = false,
        Components =
        {
            new ParticleSystem
            {
                // Held back by its inactive object, unlike the rubbish. At 3 puffs a second that
                // live 2.6 seconds at most, no more than about 8 hang in the air; each grows and
                // fades to nothing.
                material = ParticleMaterials.Smoke, rate = 3, shape = new ConeShape { radius = 0.5f, angle = 10, axis = Vector3.UnitY },
                startLife = (1.6f, 2.6f), startSpeed = (0.3f, 0.6f),
                startSize = (0.3f, 0.6f), startTurn = (0, 360), startColors = [Palette.Leaf with { A = 0.35f }], turbulence = 0.4f,
                sizeOverLife = [0.5f, 1.4f], colorOverLife = [Color.White, Color.White with { A = 0 }],
            },
        },
    }.At(0, 1.3f, 0);
}
