using App.Player;
using App.Vehicles;

namespace Views.Vehicles;

/// <summary>How clothes sit on whoever rides or drives: every frame shows the hero in others.</summary>
public sealed class DressedRidesView : VehicleView
{
    const float Seconds = 0.6f;

    static readonly string[] looks =
    [
        "kiteSuit rucksack", "racingSuit guitarCase", "spaceSuit rocketPack", "dinnerSuit topHat", "noOutfit hoodie joggers daypack",
        "noOutfit jacket suitTrousers", "noOutfit plainShirt khakiShorts daypack strawHat", "noOutfit sailorShirt jeans",
        "noOutfit redSailorShirt yellowJoggers guitarCase",
    ];

    SceneObject ride = null!;

    public override IReadOnlyList<Step> Steps =>
        [
            .. Ride("bicycle", new(-2.2f, 1.5f, 1.3f)), .. Ride("motorbike", new(-2.4f, 1.5f, 1.4f)),
            .. Ride("saloon", new(-2.3f, 2.2f, 1.7f)),
        ];

    IEnumerable<Step> Ride(string id, Vector3 from) =>
    [
        Do(() =>
        {
            ride = Vehicle(id, new(0, 0.05f, 0));
            var hero = World.FindByTag(Tags.Player)!;
            var vehicle = ride.Find<VehicleComponents>()!;
            hero.FindAll<AbstractVehicleDriver>().Find(driver => driver.DriverType == vehicle.type)!.RunDirectlySitting(vehicle);
            hero.AddUniqueComponent<Changing>();
            foreach (var hat in (ReadOnlySpan<string>)["topHat", "strawHat"])
                Resources.Load<SceneObject>($"Clothes/{hat}")!.Copy()
                    .SetParent(hero.FindBelow<ClothingHolderParent>()!.Object, keepWorldPose: false);
        }),
        Wait(1), Hold(Key.W), Wait(1.5f), Do(() => World.Find<Changing>()!.Begin(ride, from)), Wait(Seconds),
        Film(id, looks.Length, Seconds), Release(Key.W),
        Press(Key.S, 0.8f), Wait(1), Press(Key.E, 0.1f), Wait(2.5f), Do(() => ride.Destroy()), Wait(0.1f),
    ];

    /// <summary>Puts on the next clothes in time for the next frame, and keeps the eye beside him.</summary>
    sealed class Changing : Component
    {
        SceneObject? ride;
        Vector3 from;
        float began;

        public void Begin(SceneObject ride, Vector3 from) => (this.ride, this.from, began) = (ride, from, Time.Now);

        protected override void OnLateFrame()
        {
            if (!ride.Exists())
                return;
            var look = looks[(int)((Time.Now - began) / Seconds + 0.5f) % looks.Length].Split(' ');
            foreach (var item in FindAllBelow<ClothesItem>(includeInactive: true))
                if (item.kind is ClothesKind.Hat or ClothesKind.Outfit or ClothesKind.Backpack or ClothesKind.Shirt or ClothesKind.Pants)
                    item.Object.Active = look.Contains(item.tid);
            foreach (var variant in FindAllBelow<DependencyItem>(includeInactive: true))
                if (variant.itemType == DependencyItemType.Clothes)
                    variant.Object.Active = variant.Object.Name == (look[0] == "noOutfit" ? "Seen" : "Covered");
            Beside(() => ride, from, new(0, 0.95f, 0))(null!);
        }
    }
}
