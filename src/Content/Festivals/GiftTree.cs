/*
 * Puts together the scene of the gift tree for the feast that FeastCalendar.TreeFeast yields.
 * Build first makes what several components refer to, that is the rafts, the rocket, the spawn
 * places and the spawner, then hands the same instances to ChristmasGiftGenerator and to the
 * object tree. SpawnPlaces and Rocket return components that already sit in objects, because Build
 * reaches those through Object. One event ID ties generator, invitation and activator together.
 * SnowCorner uses Spawner and SpawnPlaces too.
 */
using Content.City.Ground;
using Content.City.Plan;
using Content.Effects;
using Content.Loot;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Festivals;

/// <summary>The tree by the sea that gives presents, and what follows when it has given all.</summary>
static class GiftTree
{
    const int Places = 8;

    /// <summary>Metres from the middle of the tree.</summary>
    const float FootRadius = 2.6f, GiftRadius = 5.4f, Reach = 7;

    public static SceneObject Build()
    {
        // The feast decides the colours, while the dated event supplies the ID that generator,
        // invitation and activator must share.
        var (feast, dated) = FeastCalendar.TreeFeast;
        var place = CityLayout.Place(PlaceKind.GiftTree);
        var dress = TreeDress.For(feast);
        // Out in the bay, where everybody on the beach sees them.
        var fireworks = Fireworks.Show(rafts: 8, apart: 17).At(place.Position with { Y = CityPlan.SeaLevel, Z = place.Position.Z - 105 });
        // Kept in variables because the generator and the list of children need the same
        // instances; calling the methods twice would give the generator places that are not in the
        // scene.
        var (rocket, positions) = (Rocket(), SpawnPlaces(Places, GiftRadius));
        var spawner = Spawner();
        var tree = new SceneObject(place.Name)
        {
            Components =
            {
                spawner, new NavigationObstacle
                {
                    carves = true, shape = NavigationObstacleShape.Capsule, center = new(0, 1, 0), radius = 3.6f
                },
                new ChristmasGiftGenerator
                {
                    m_GameEventID = dated.id, m_LootBoxID = "gifts", m_RequiredFreePositions = 4,
                    m_DurationSettings = new() { duration = 1, durationType = DurationType.Days },
                    m_SpawnPositions = positions, m_LootSpawnerBase = spawner, m_FireWorks = fireworks, m_ChristmasTreeRocket = rocket,
                },
                new EffectSpares { effects = Fireworks.All, count = 3 },
                new Invitation { eventID = dated.id, textID = 360026 },
                new ChristmasTreeTriggerZone
                {
                    interactionDistance = Reach, icon = Ui.UiKit.Icon("Gift"), captionID = 360020,
                    effectPrefab = WayMarkers.Around(Reach),
                },
            },
            Children = { FirTree.Build(dress), Presents.Around(FootRadius, dress.Balls), rocket.Object,
                positions.Select(static position => position.Object) },
        };
        tree.At(place.Position with { Y = BlockSlab.Height }, place.Yaw);
        // The rafts stand beside the tree, not below it, since their position is worked out from
        // the place itself and the tree's position and yaw would be added to it. The activator
        // sits on the parent, outside the objects it is given to switch.
        return new("Feast")
        {
            Components = { new NavigationArea { isLeftOut = true },
                new ChristmasGameObjectActivatorManagerBase { m_GameEventID = dated.id, deactiveObjects = [tree, fireworks] } },
            Children = { tree, fireworks },
        };
    }

    /// <summary>
    /// The template at this path must carry a LootItemSupport, or the spawner is left without one.
    /// </summary>
    public static LootSpawnerBase Spawner() =>
        new() { supportTemplate = Resources.Load<SceneObject>("Loot/Carrier")!.Find<LootItemSupport>()! };

    /// <summary>Around the middle, the front first.</summary>
    public static List<LootSpawnPosition> SpawnPlaces(int count, float radius)
    {
        var places = new List<LootSpawnPosition>();
        for (var i = 0; i < count; i++)
        {
            var position = new LootSpawnPosition();
            // The whole-number division gives 0, 1, 1, 2, 2 and so on, and the sign alternates.
            // With 8 places the angles are 0, -45, 45, -90, 90, -135, 135 and -180, so the list
            // fills from the front to the back on both sides.
            var angle = (i + 1) / 2 * (i % 2 == 0 ? 1 : -1) * (360f / count);
            // From now on it is the place's Object.
            _ = new SceneObject($"Place {i + 1}")
            {
                Transform = { LocalPosition = Vector3.Transform(new(0, LootChest.ThingHeight, radius), Maths.Euler(0, angle)),
                    LocalEulerAngles = new(0, angle, 0) },
                Components = { position },
            };
            places.Add(position);
        }
        // The objects have no parent yet. The caller has to add each position's Object to its own
        // children, or the places stay where they are when the tree is moved.
        return places;
    }

    /// <summary>Nobody sees it among the branches.</summary>
    static ChristmasTreeRocket Rocket()
    {
        // Sleeps, so that neither flames nor light show in the tree before the launch. The rocket
        // holds it as fx_fire and also has it as a child, so the fire flies along.
        var fire = new SceneObject("Fire")
        {
            Active = false,
            Components =
            {
                new ParticleSystem
                {
                    material = Effects.EffectPictures.FireBall, rate = 90, startLife = (0.3f, 0.8f), startSpeed = (2, 5),
                    startSize = (0.5f, 1.1f),
                    shape = new Engine.Particles.Emitters.ConeShape { radius = 0.2f, angle = 14, axis = -Vector3.UnitY },
                    startColors = [Palette.Yellow, Palette.Orange],
                    sizeOverLife = [1, 0.2f],
                },
                new Light { color = Palette.Orange, intensity = 4, range = 22 },
            },
        };
        // The finale is not among the children below; only m_Explosion refers to it.
        var rocket = new ChristmasTreeRocket { fx_fire = fire, m_Explosion = Fireworks.Finale() };
        // From now on it is the rocket's Object.
        _ = new SceneObject("Rocket")
        {
            Transform = { LocalPosition = new(0, FirTree.Height - 4.6f, 0) },
            Components = { rocket, new MeshRenderer { mesh = body } },
            Children = { fire },
        };
        return rocket;
    }

    /// <summary>
    /// Stacked along Y: the red tube up to 1.9, a gold band at 1.2 and a tip that narrows to
    /// nothing at 2.65. The two thin boxes cross at the foot as four fins.
    /// </summary>
    static readonly Mesh body = Shapes.Combine(
        Post(Palette.Red, 0.28f, 1.9f, sides: 10), Post(Palette.Gold, 0.3f, 0.16f, 0, 1.2f, sides: 10),
        Post(Palette.Chalk, 0.3f, 0.75f, 0, 1.9f, sides: 10, top: 0),
        Box(Palette.Gold, 1.1f, 0.6f, 0.05f), Box(Palette.Gold, 0.05f, 0.6f, 1.1f));
}
