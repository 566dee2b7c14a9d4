/*
 * Builds the model of a dog from the measures in DogBuild, as a tree of joints that carry stiff
 * meshes. Build hangs neck, tail and legs on the trunk; the neck carries the head with its jaw and
 * ears, and a leg carries a shin that carries a foot, so a turned joint takes along all that hangs
 * on it. The clips in DogFights and DogGaits name these joints, so names must change in both
 * places. The rounded parts come from Flesh, which leads a skin through a row of rings.
 */
using Content.Things;
using static Content.Bosses.Limbs;

namespace Content.Dogs;

/// <summary>The model of a dog: stiff parts that turn in joints.</summary>
static class DogBody
{
    static readonly Color nose = Palette.Ink, tongue = Palette.Rose;

    public static SceneObject Build(DogBuild dog)
    {
        // The legs hang on the trunk as well, so they follow its every move; DogLeg.Reach reckons
        // that out again to keep the paws in place.
        var body = Joint("DogBody", new(0, dog.Height, 0), Trunk(dog), Neck(dog), Tail(dog));
        foreach (var leg in dog.Legs)
            body.Children.Add(Leg(dog, leg));
        return new("Model") { Children = { body } };
    }

    /// <summary>A deep chest, a drawn-in belly and a level back.</summary>
    static Mesh Trunk(DogBuild dog)
    {
        var (chest, waist, length) = (dog.Chest, dog.Waist, dog.Length);
        // Rings run from the rump to the breast. For the shepherd the underside drops from 0.09 m
        // below the joint at the waist to 0.18 m at the chest, while the top stays between about
        // 0.1 and 0.17 m.
        return Flesh(10,
            new(0.3f * waist, -length, 0.5f * waist, 0.55f * waist), new(0.1f * waist, -0.8f * length, 0.95f * waist, waist),
            new(0.2f * waist, -0.3f * length, waist, 0.95f * waist), new(-0.08f * chest, 0.15f * length, 0.92f * chest, 0.96f * chest),
            new(-0.06f * chest, 0.55f * length, chest, 1.06f * chest), new(0, 0.9f * length, 0.82f * chest, 0.95f * chest),
            new(0.06f * chest, 1.06f * length, 0.45f * chest, 0.55f * chest))
            .Colored((p, _) => p.Y < -0.5f * waist ? dog.Belly : p.Y > 0.4f * waist && p.Z < 0.7f * length ? dog.Saddle : dog.Coat);
    }

    static SceneObject Neck(DogBuild dog)
    {
        var (chest, size) = (dog.Chest, dog.Skull);
        // The lower two rings follow the chest and the upper two the skull, so the throat fits
        // both ends in breeds with a large head or a narrow chest.
        var throat = Flesh(8,
            new(-0.03f, -0.04f, 0.5f * chest, 0.6f * chest), new(0.06f, 0.04f, 0.6f * chest, 0.72f * chest),
            new(0.16f, 0.12f, 0.078f * size, 0.092f * size), new(0.225f, 0.17f, 0.07f * size, 0.08f * size))
            .Colored((p, _) => p.Z - p.Y * 0.7f > 0.04f ? dog.Belly : p.Y - p.Z > 0.09f ? dog.Saddle : dog.Coat);
        return Joint("DogNeck", new(0, chest * 0.35f, dog.Length * 0.72f), throat, Head(dog));
    }

    static SceneObject Head(DogBuild dog)
    {
        // The skull is scaled as a whole further down, so the snout is divided by that size first
        // and comes out at its given length. For the bulldog the tip is at 0.08 + 0.09 / 1.3 =
        // 0.149, and at 0.194 after scaling by 1.3.
        var (size, tip) = (dog.Skull, 0.08f + dog.Snout / dog.Skull);
        var skull = Shapes.Combine(
            Flesh(8, new(0.03f, -0.085f, 0.05f, 0.05f), new(0.035f, -0.04f, 0.095f, 0.092f), new(0.035f, 0.04f, 0.1f, 0.092f),
                new(0.018f, 0.1f, 0.064f, 0.06f)).Tinted(dog.Coat),
            Flesh(8, new(0.014f, 0.05f, 0.078f, 0.056f), new(0.008f, (tip + 0.08f) / 2, 0.05f, 0.042f), new(0.006f, tip, 0.036f, 0.032f))
                .Tinted(dog.Belly),
            Shapes.Sphere(0.026f, 6).Moved(0, 0.024f, tip).Tinted(nose), Eye(-1), Eye(1)).Scaled(size);
        // The jaw is a joint of its own and is not scaled with the skull, so its width takes the
        // size here and its length follows the snout directly.
        var jaw = Shapes.Combine(
            Shapes.Block(0.07f * size, 0.028f, dog.Snout * 0.9f, 0.01f).Moved(0, -0.014f, dog.Snout * 0.45f)
                .Tinted(dog.Belly.Darker(0.12f)),
            Shapes.Block(0.045f * size, 0.012f, dog.Snout * 0.95f, 0.004f).Moved(0, 0.006f, dog.Snout * 0.5f).Tinted(tongue));
        return Joint("DogHead", new(0, 0.2f, 0.16f), skull, Joint("DogJaw", new(0, -0.036f * size, 0.07f), jaw), Ear(dog, -1), Ear(dog, 1));
    }

    static Mesh Eye(int side) => Shapes.Combine(
        Shapes.Sphere(0.019f, 6).Moved(side * 0.058f, 0.068f, 0.086f).Tinted(nose),
        Shapes.Sphere(0.006f, 4).Moved(side * 0.064f, 0.077f, 0.102f).Tinted(Color.White));

    /// <summary>
    /// The place of an ear grows with the skull, but the ear itself keeps its size.
    /// </summary>
    static SceneObject Ear(DogBuild dog, int side)
    {
        var ear = dog.HasPrickedEars
            ? Shapes.Cone(0.045f, 0.13f, 5).Scaled(1, 1, 0.5f).Turned(-8, 0, side * -12).Moved(0, 0.05f, 0)
            : Shapes.Block(0.024f, 0.1f, 0.07f, 0.01f).Turned(0, 0, side * 28).Moved(side * 0.03f, -0.025f, 0);
        return Joint("DogEar" + (side < 0 ? 'L' : 'R'), new(side * 0.068f * dog.Skull, 0.108f * dog.Skull, 0), ear.Tinted(dog.Saddle));
    }

    /// <summary>
    /// The tail has two pieces of dog.Tail each, so the shepherd's 0.2 makes about 0.4 m. The first
    /// reaches a little past the joint of the second, which hides the seam.
    /// </summary>
    static SceneObject Tail(DogBuild dog)
    {
        var (length, thick) = (dog.Tail, dog.Bones * 0.45f);
        var tip = Joint("DogTailTip", new(0, 0, -length), Flesh(6,
            new(0, 0.02f, 0.9f * thick, 0.9f * thick), new(0, -0.5f * length, thick, thick), new(0, -length, 0.3f * thick, 0.3f * thick))
            .Tinted(dog.Coat));
        var tail = Joint("DogTail", new(0, dog.Waist * 0.5f, -dog.Length * 0.9f), Flesh(6,
            new(0, 0.05f, 0.8f * thick, 0.8f * thick), new(0, -length * 1.02f, thick, thick)).Tinted(dog.Saddle), tip);
        tail.Transform.LocalEulerAngles = new(dog.TailRise.Root, 0, 0);
        // Adds to the turn of the root: the husky's 62 and 68 make 130 degrees, a tail curled over
        // the back.
        tip.Transform.LocalEulerAngles = new(dog.TailRise.Tip, 0, 0);
        return tail;
    }

    /// <summary>Strong at the trunk, thin at the ankle, and a paw.</summary>
    static SceneObject Leg(DogBuild dog, DogLeg leg)
    {
        // The second letter of the name tells the side, and left is negative.
        var (thick, side) = (dog.Bones, leg.Name[1] == 'L' ? -1 : 1);
        var (upper, lower, foot) = (leg.Upper.End, leg.Lower.End, leg.Foot.End);
        var thigh = leg.IsFront ? 1 : 1.3f;
        // A DogLeg is flat, with X ahead and Y up, so X goes to Z here. The joints stay unturned
        // at rest, and the slant of the bones lies in the offsets: the shepherd's elbow is 0.15 m
        // below the shoulder and 0.09 m behind it.
        return Joint("DogLeg" + leg.Name, new(side * dog.Chest * 0.6f, leg.Root.Y, leg.Root.X),
            Flesh(7, Round(upper, -0.3f, 0.55f * thick, 0.8f * thick * thigh), Round(upper, 0.15f, 0.75f * thick, 1.15f * thick * thigh),
                Round(upper, 0.65f, 0.6f * thick, 0.8f * thick * thigh), Round(upper, 1.08f, 0.42f * thick, 0.5f * thick)).Tinted(dog.Coat),
            Joint("DogShin" + leg.Name, new(0, upper.Y, upper.X),
                Flesh(6, Round(lower, -0.08f, 0.45f * thick, 0.55f * thick), Round(lower, 0.35f, 0.42f * thick, 0.52f * thick),
                    Round(lower, 1.03f, 0.3f * thick, 0.34f * thick)).Colored((p, _) => p.Y < lower.Y * 0.5f ? dog.Belly : dog.Coat),
                Joint("DogFoot" + leg.Name, new(0, lower.Y, lower.X), Shapes.Combine(
                    Flesh(6, Round(foot, -0.1f, 0.3f * thick, 0.36f * thick), Round(foot, 0.9f, 0.34f * thick, 0.36f * thick)),
                    Flesh(6, new(foot.Y + 0.3f * thick, -0.45f * thick, 0.3f * thick, 0.28f * thick),
                        new(foot.Y + 0.38f * thick, 0.3f * thick, 0.56f * thick, 0.38f * thick),
                        new(foot.Y + 0.28f * thick, 0.95f * thick, 0.44f * thick, 0.26f * thick))).Tinted(dog.Belly))));

        // At is a share of the bone: 0 is its joint and 1 its end. Values below 0 or above 1 reach
        // into the neighbouring part, so that no gap opens when the joint bends.
        static Ring Round(Vector2 bone, float at, float wide, float deep) => new(bone.Y * at, bone.X * at, wide, deep);
    }

    /// <summary>Round about a place; half of its width, and of its size across that.</summary>
    readonly record struct Ring(float Up, float Ahead, float Wide, float Deep);

    /// <summary>Leads through rings that stand in a row, and is closed at both ends.</summary>
    static Mesh Flesh(int sides, params Ring[] rings)
    {
        // First a pipe that leads down, its rings at whole numbers.
        var pipe = new Vector2[rings.Length + 2];
        // The first point is left at radius 0, and the last one gets it too, which closes both
        // ends. Three rings give (0, 0), (1, 0), (1, -1), (1, -2), (0, -2).
        for (var i = 0; i < rings.Length; i++)
            pipe[i + 1] = new(1, -i);
        pipe[^1] = new(0, 1 - rings.Length);
        return Shapes.Lathe(pipe, sides).Bent(p =>
        {
            // The height in the pipe tells which ring a point belongs to.
            var at = (int)MathF.Round(-p.Y);
            var (ring, from, to) = (rings[at], rings[Math.Max(at - 1, 0)], rings[Math.Min(at + 1, rings.Length - 1)]);
            // A ring stands across the line from its neighbour before to the one after; the end
            // rings use themselves for the missing one. The two must not lie in the same place, or
            // there is no direction, so at least two rings are needed.
            var way = Vector2.Normalize(new(to.Ahead - from.Ahead, to.Up - from.Up));
            // In a level part Deep runs up and down, in an upright one ahead and back.
            return new(p.X * ring.Wide, ring.Up + p.Z * ring.Deep * way.X, ring.Ahead - p.Z * ring.Deep * way.Y);
        }).Smoothed(70);
    }
}
