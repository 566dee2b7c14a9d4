/*
 * Puts five stands and four groups of prisoners under one object, which also carries their voices.
 * The blender's two sources are components here too, beside a third for the cheers; Mood gets that
 * third source, the blender and the cheers. Sound finds the clips by the paths in CrowdSounds.
 */
using static Content.Places.RingHall.HallPlan;
using static Content.Things.Placing;

namespace Content.Places.RingHall.Crowd;

/// <summary>Everybody who watches: on the stands around the ring, and behind the bars of two floors.</summary>
static class Audience
{
    public static SceneObject Build()
    {
        var murmur = new RandomAudioBlender
        {
            AudioClips = [Sound("Murmur"), Sound("Chatter"), Sound("Unrest")], SourceA = new(), SourceB = new(), BlendTime = 1.5f,
        };
        var voices = new AudioSource { volume = 0.6f };
        return new SceneObject("Audience")
        {
            Components =
            {
                voices, murmur.SourceA, murmur.SourceB, murmur, new RandomizeCheerAnimations(),
                new Mood { voices = voices, murmur = murmur, cheers = [Sound("Roar"), Sound("Ooh"), Sound("Hey")] },
            },
            Children =
            {
                Stand.Build(1, 12).At(0, 0, 9.2f),
                Stand.Build(2, 5.2f).At(-8.8f, 0, 4.8f, yaw: -90), Stand.Build(3, 5.2f).At(-8.8f, 0, -4.8f, yaw: -90),
                Stand.Build(4, 5.2f).At(8.8f, 0, 4.8f, yaw: 90), Stand.Build(5, 5.2f).At(8.8f, 0, -4.8f, yaw: 90),
                Prisoners(-1, 0), Prisoners(-1, 1), Prisoners(1, 0), Prisoners(1, 1),
            },
        }.InPlace();
    }

    static AudioClip Sound(string name) => Resources.Load<AudioClip>("Sounds/RingHall/" + name)!;

    /// <summary>Where something can be seen, one stands at the bars, or two.</summary>
    static SceneObject Prisoners(int side, int floor)
    {
        // Each group has its own seed: 37, 38, 43 or 44. The loop draws its limit anew at every
        // check, so a cell holds two people in 3 of 8 cases, one in 4 and nobody in 1.
        var random = new Random(side * 3 + floor + 40);
        var people = new List<Onlooker>();
        foreach (var cell in CellBlock.Cells())
            for (var place = random.Next(4) > 0 ? 0 : 1; place < 2 - random.Next(2); place++)
                people.Add(new(random.Pick(Inmates.All),
                    new(cell + place * 1.1f - 0.35f + random.Between(-0.15f, 0.15f), 0, 0.42f),
                    180 + random.Between(-8, 8), Gesture.Lean, random.Pick(Gesture.Rattle, Gesture.Bang, Gesture.Bang)));
        // Place and turn match those of CellBlock's sides, which puts z 0.42 just behind the bars.
        return new SceneObject("Prisoners") { Children = { OnlookerBlock.Build(people) } }
            .At(HalfWidth * side, UpperFloor * floor, 0, yaw: 90 * side);
    }
}
