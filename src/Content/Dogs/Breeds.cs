/*
 * Assembles each breed as a template: a breed's method gives its colours and the measures that
 * differ from the defaults of DogBuild, and Build makes the whole dog from them. The same DogBuild
 * goes to the model, the moves and the voice, so they fit each other. The breed methods are not
 * called here; the Template path names them.
 */
using static Content.Things.Placing;

namespace Content.Dogs;

/// <summary>The dogs that one can have.</summary>
static class Breeds
{
    /// <summary>Faithful and clever; every hero has one.</summary>
    [Template("Dogs/Shepherd")]
    static SceneObject Shepherd() => Build(new("Shepherd", Color.Hex(0xB9803F), Color.Hex(0x33271F), Color.Hex(0xCFA061)));

    /// <summary>Short, broad and hard to kill.</summary>
    [Template("Dogs/Bulldog")]
    static SceneObject Bulldog() => Build(new("Bulldog", Color.Hex(0xC79A72), Color.Hex(0xB5845A), Palette.Chalk)
    {
        Leg = 0.29f, Length = 0.33f, Chest = 0.2f, Waist = 0.15f, Bones = 0.085f, Snout = 0.09f, Skull = 1.3f, HasPrickedEars = false,
        Tail = 0.05f, TailRise = (20, 10), Pitch = 0.72f,
    });

    /// <summary>Made for running.</summary>
    [Template("Dogs/Husky")]
    static SceneObject Husky() => Build(new("Husky", Color.Hex(0x7C8794), Color.Hex(0x3E4854), Palette.Chalk)
    {
        Leg = 0.45f, Length = 0.37f, Chest = 0.175f, Waist = 0.14f, Snout = 0.16f, Skull = 1.05f, Tail = 0.17f, TailRise = (62, 68),
        Pitch = 1.22f, Trot = 0.42f,
    });

    /// <summary>
    /// Needs the measures complete, since collider, body and moves are all worked out from them
    /// here.
    /// </summary>
    static SceneObject Build(DogBuild dog)
    {
        // Made ahead of the dog because it is used twice: as a child, and as the target position
        // of the Dog component.
        var middle = new SceneObject("Aim point").At(0, dog.Leg, 0);
        // The collider covers the trunk and leaves the lower legs out: for the shepherd it is
        // centred 0.45 m up and 0.42 m high, so it reaches from 0.24 to 0.66 m. Physics neither
        // turns the body nor moves it up or down.
        return new(dog.Name)
        {
            // Neither the camera nor the hero's own aim is held up by what is on this layer.
            Tag = Tags.Dog, Layer = Layers.Impact,
            Components =
            {
                new Animator { controller = DogMoves.Build(dog), rootMotion = false }, new Health(),
                new BoxCollider { center = new(0, dog.Height, 0.08f), size = new(dog.Chest * 2, dog.Leg, dog.Length * 2.4f) },
                new Body
                {
                    mass = 30, useGravity = false, drag = 9, frozen = FrozenAxes.Rotation | FrozenAxes.PositionY, movesSmoothly = true
                },
                new NavigationAgent { radius = 0.3f, acceleration = 60, angularSpeed = 540 },
                new AudioSource { spatialBlend = 1, minDistance = 6, maxDistance = 80 },
                new Dog { targetPosition = middle.Transform, sounds = DogVoices.Of(dog), hudRadarPrefab = DogMarker.Template },
                new DogAIController { impactEffect = Resources.Load<SceneObject>("Effects/Impacts/Blood") },
            },
            Children = { DogBody.Build(dog), middle },
        };
    }
}
