using Content.Things;
using static Content.Bosses.Limbs;

namespace Content.Dogs;

/// <summary>The model of a dog: stiff parts that turn in joints.</summary>
static class DogBody
{
    static readonly Color nose = Palette.Ink, tongue = Palette.Rose;

    public static SceneObject Build(DogBuild dog)
    {
        var body = Joint("DogBody", new(0, dog.Height, 0), Trunk(dog), Neck(dog), Tail(dog));
        foreach (var side in new[] { -1, 1 })
            body.Children.Add([Leg(dog, 'F', side, dog.Reach), Leg(dog, 'B', side, -dog.Reach)]);
        return new("Model") { Children = { body } };
    }

    static Mesh Trunk(DogBuild dog) => Shapes.Sphere(1, 12)
        .Bent(p =>
        {
            var girth = Maths.Lerp(dog.Waist, dog.Chest, Maths.SmoothStep((p.Z + 1) / 2)) * (1 + 0.25f * p.Z * p.Z);
            return new(p.X * girth, p.Y * girth * 1.12f, p.Z * dog.Length);
        })
        .Colored((p, _) => p.Y < -0.05f ? dog.Belly : p.Y > 0.04f ? dog.Saddle : dog.Coat).Faceted();

    static SceneObject Neck(DogBuild dog)
    {
        var throat = Shapes.Cylinder(dog.Chest * 0.72f, 0.3f, 8, 0.085f * dog.Skull).Turned(42).Moved(0, 0.08f, 0.06f)
            .Colored((p, _) => p.Z > 0.09f && p.Y < 0.12f ? dog.Belly : dog.Coat).Faceted();
        return Joint("DogNeck", new(0, dog.Chest * 0.35f, dog.Length * 0.72f), throat, Head(dog));
    }

    static SceneObject Head(DogBuild dog)
    {
        var (size, tip) = (dog.Skull, 0.08f + dog.Snout);
        var skull = Shapes.Combine(
            Shapes.Sphere(0.112f * size, 10).Scaled(1, 0.92f, 1.05f).Moved(0, 0.03f, 0.03f).Tinted(dog.Coat).Faceted(),
            Shapes.Block(0.092f * size, 0.07f * size, dog.Snout, 0.025f).Moved(0, 0.002f, 0.08f + dog.Snout / 2).Tinted(dog.Belly),
            Shapes.Sphere(0.026f * size, 6).Moved(0, 0.03f * size, tip).Tinted(nose),
            Eye(size, -1), Eye(size, 1));
        var jaw = Shapes.Combine(
            Shapes.Block(0.074f * size, 0.028f, dog.Snout * 0.9f, 0.01f).Moved(0, -0.014f, dog.Snout * 0.45f)
                .Tinted(dog.Belly.Darker(0.12f)),
            Shapes.Block(0.045f * size, 0.012f, dog.Snout * 0.95f, 0.004f).Moved(0, 0.006f, dog.Snout * 0.5f).Tinted(tongue));
        return Joint("DogHead", new(0, 0.2f, 0.16f), skull, Joint("DogJaw", new(0, -0.036f * size, 0.07f), jaw), Ear(dog, -1), Ear(dog, 1));
    }

    static Mesh Eye(float size, int side) => Shapes.Combine(
        Shapes.Sphere(0.019f * size, 6).Moved(side * 0.062f * size, 0.062f * size, 0.115f * size).Tinted(nose),
        Shapes.Sphere(0.006f * size, 4).Moved(side * 0.066f * size, 0.071f * size, 0.132f * size).Tinted(Color.White));

    static SceneObject Ear(DogBuild dog, int side)
    {
        var ear = dog.HasPrickedEars
            ? Shapes.Cone(0.045f, 0.13f, 5).Scaled(1, 1, 0.5f).Turned(-8, 0, side * -12).Moved(0, 0.05f, 0)
            : Shapes.Block(0.024f, 0.1f, 0.07f, 0.01f).Turned(0, 0, side * 28).Moved(side * 0.03f, -0.025f, 0);
        return Joint(Sided("DogEar", side), new(side * 0.068f * dog.Skull, 0.108f * dog.Skull, 0), ear.Tinted(dog.Saddle));
    }

    static SceneObject Tail(DogBuild dog)
    {
        var (length, thick) = (dog.Tail, dog.Bones * 0.9f);
        var tip = Joint("DogTailTip", new(0, 0, -length), Crafting.Beam(dog.Coat, default, new(0, 0, -length), thick * 0.8f));
        var tail = Joint("DogTail", new(0, dog.Waist * 0.5f, -dog.Length * 0.9f),
            Crafting.Beam(dog.Saddle, new(0, 0, 0.03f), new(0, 0, -length), thick), tip);
        tail.Transform.LocalEulerAngles = new(dog.TailRise.Root, 0, 0);
        tip.Transform.LocalEulerAngles = new(dog.TailRise.Tip, 0, 0);
        return tail;
    }

    /// <summary>Two bones of equal length, the lower one with a paw.</summary>
    static SceneObject Leg(DogBuild dog, char row, int side, float along)
    {
        var (half, thick) = (dog.Leg / 2, dog.Bones);
        var (upper, lower) = (row == 'B' ? thick * 1.55f : thick * 1.3f, dog.Belly);
        var shin = Shapes.Combine(
            Crafting.Beam(lower, new(0, 0.02f, 0), new(0, -half + 0.02f, 0), thick * 0.82f),
            Shapes.Block(thick * 1.05f, 0.045f, thick * 1.6f, 0.012f).Moved(0, -half + 0.0225f, thick * 0.3f).Tinted(lower));
        return Joint(Sided("DogLeg" + row, side), new(side * dog.Chest * 0.58f, -0.03f, along),
            Crafting.Beam(dog.Coat, new(0, 0.06f, 0), new(0, -half, 0), upper),
            Joint(Sided("DogShin" + row, side), new(0, -half, 0), shin));
    }

    static string Sided(string part, int side) => part + (side < 0 ? 'L' : 'R');
}
