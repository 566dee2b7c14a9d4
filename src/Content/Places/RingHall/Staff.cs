/*
 * Places the guards, the announcer and the ringside bell around the ring. Positions count from its
 * middle, and InPlace moves the whole group at the end, so a new member must be given in the same
 * measures.
 */
using Content.Bystanders;
using Content.Places.RingHall.Fighters;
using static Content.Places.RingHall.HallPlan;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.RingHall;

/// <summary>Who keeps the evening going: guards who look away, the announcer, and the bell.</summary>
static class Staff
{
    /// <summary>
    /// Announcer and bell stand 1.5 outside the fence, on the side of the entrance, and follow
    /// RingReach if the ring changes size.
    /// </summary>
    public static SceneObject Build()
    {
        // One source for two: it is a component of the bell, and RingSide gets the same one to
        // ring it.
        var bell = new AudioSource { clip = Resources.Load<AudioClip>("Sounds/RingHall/Bell"), volume = 0.8f };
        return new SceneObject("Staff")
        {
            Children =
            {
                Guard("Policeman").At(-3.2f, 0, -17, yaw: 50), Guard("Policewoman").At(3.2f, 0, -17, yaw: -50),
                Guard("Policeman").At(-7.5f, UpperFloor, -16.2f, yaw: 20), Guard("Policewoman").At(5, 0, 13.5f, yaw: -140),
                RingAnnouncer.Build().At(1.6f, 0, -RingReach - 1.5f, yaw: 10),
                Bell().With(bell).With(new RingSide { bell = bell }).At(2.9f, 0, -RingReach - 1.5f, yaw: 25),
            },
        }.InPlace();
    }

    static SceneObject Guard(string name) => Bystander.Person(name);

    /// <summary>Beside the steps to the gate, and heard everywhere.</summary>
    static SceneObject Bell() => Solid("Bell", Shapes.Combine(
        Box(Palette.DarkWood, 0.5f, 0.08f, 0.5f), Box(Palette.DarkWood, 0.1f, 1.5f, 0.1f),
        Box(Palette.DarkWood, 0.5f, 0.5f, 0.08f, y: 1.3f),
        Shapes.Lathe([new(0, 0.1f), new(0.14f, 0.06f), new(0.19f, 0)], 14).Turned(pitch: -90).Moved(0, 1.55f, -0.05f)
            .Tinted(Palette.Gold)), new(0.4f, 1.8f, 0.3f));
}
