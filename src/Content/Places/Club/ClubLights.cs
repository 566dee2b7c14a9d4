/*
 * Builds the club's sky, its fixed lamps and a truss with eight moving heads over the dance floor.
 * Head works out the place of each one from its number alone and hands its beam, pool and lamp to
 * a MovingHead or to the objects around it. The heads share the two static materials and one mesh,
 * so a change to any of these shows on all of them.
 */
using Content.Effects;
using static Content.Places.Club.ClubPlan;
using static Content.Things.Crafting;
using static Content.Things.Lights;
using static Content.Things.Placing;

namespace Content.Places.Club;

/// <summary>The air of the club and everything that shines into it.</summary>
static class ClubLights
{
    const int Heads = 8;

    /// <summary>Metres above the floor.</summary>
    const float TrussHeight = 5.1f;

    /// <summary>
    /// Additive, so a beam only brightens what is behind it; doubleSided lets it be seen from
    /// either side.
    /// </summary>
    static readonly Material beamLight = new()
    {
        Name = "Beam", texture = SoftEdges.Across(), glow = 1, blend = BlendMode.Additive, haze = false, doubleSided = true,
    };

    static readonly Material poolLight = new()
    {
        Name = "Pool of light", texture = SoftEdges.Round(), glow = 1, blend = BlendMode.Additive,
        haze = false, queue = -1,
    };

    public static SceneObject Build()
    {
        var lights = new SceneObject("Lights")
        {
            Components =
            {
                new Sky
                {
                    // With the sun below at zero, the ambient light here and the lamps have to
                    // make the room visible.
                    zenith = ClubColors.Plum, horizon = ClubColors.Purple.Darker(0.55f), shade = Color.Hex(0x9C8CE0),
                    ground = Color.Hex(0xB070C0), ambient = 0.85f, haze = 0.009f, clouds = 0,
                },
            },
            Children =
            {
                // No sun gets in here, nor its shadows.
                new SceneObject("Night")
                {
                    Transform = { LocalEulerAngles = new(60, 20, 0) }, Components = { new Light { isSun = true, intensity = 0 } },
                },
                Lamp("Bar", ClubColors.Amber, range: 8, intensity: 1.1f).At(-10.5f, 3, 0),
                Lamp("Lounge", ClubColors.Pink, range: 8, intensity: 1).At(10.5f, 2.6f, 0),
                Lamp("Stage", ClubColors.Azure.Lighter(0.5f), range: 7, intensity: 1.5f).At(0, 3.6f, 8.4f),
                Lamp("Door", ClubColors.Purple.Lighter(0.45f), range: 9, intensity: 1.3f).At(0, 3.6f, -9),
                Truss(),
            },
        };
        for (var number = 0; number < Heads; number++)
            lights.Children.Add(Head(number));
        return lights;
    }

    /// <summary>
    /// Number 5, for example, is odd, so left; not below 4, so outer; and 5 / 2 % 2 is 0, so in
    /// front: it hangs at x -4.4, z -3. The numbers 0 to 7 fill all eight combinations once, which
    /// holds only while Heads is 8.
    /// </summary>
    static SceneObject Head(int number)
    {
        var (isRight, isInner, isInFront) = (number % 2 == 0, number < Heads / 2, number / 2 % 2 == 0);
        // Pool and lamp sit on child objects, so that they can be placed apart from the head that
        // carries them.
        var pool = new MeshRenderer { mesh = Shapes.Plane(2.6f, 2.6f), material = poolLight, castsShadow = false };
        // Half of them have one: the inner ones on the right, the outer ones on the left.
        var lamp = isRight == isInner ? new Light { range = 4.5f, intensity = 1.5f } : null;
        // Widens from 0.16 at the start to 2 at the end, which gives the cone of light.
        var beam = new LineRenderer { material = beamLight, startWidth = 0.16f, endWidth = 2, castsShadow = false };
        var head = new SceneObject("Moving head")
        {
            Components =
            {
                new MeshRenderer { mesh = headMesh, castsShadow = false }, beam,
                new MovingHead { number = number, pool = pool, lamp = lamp },
            },
            Children = { new SceneObject("Pool") { Components = { pool } } },
        };
        if (lamp.Exists())
            head.Children.Add(new SceneObject("Lamp") { Components = { lamp } });
        // The offset of 4 is the truss's Z, and both distances aside stay within its X of 5.6.
        // Change them together, or heads hang in the air.
        var aside = isInner ? 1.8f : 4.4f;
        return head.At(isRight ? aside : -aside, TrussHeight - 0.3f, FloorMiddle.Z + (isInFront ? -4 : 4));
    }

    /// <summary>
    /// Pitched by 90 so that the barrel lies along z; the pale lens at 0.22 just covers its +z end
    /// at 0.21.
    /// </summary>
    static readonly Mesh headMesh = Shapes.Combine(
        Shapes.Cylinder(0.17f, 0.42f, 10).Turned(pitch: 90).Tinted(Palette.Rubber),
        Shapes.Cylinder(0.15f, 0.04f, 10).Turned(pitch: 90).Moved(0, 0, 0.22f).Tinted(Palette.Chalk));

    /// <summary>The frame that carries the lamps.</summary>
    static SceneObject Truss()
    {
        const float X = 5.6f, Z = 4;
        var pipe = Palette.Steel.Darker(0.45f);
        var along = Shapes.Combine(
            Box(pipe, X * 2, 0.06f, 0.06f), Box(pipe, X * 2, 0.06f, 0.06f, y: 0.34f),
            Zigzag(pipe, X * 2, 0.34f, 16, 0.03f));
        // Built along x like the other girder, then turned to run along z.
        var across = Shapes.Combine(
            Box(pipe, Z * 2, 0.06f, 0.06f), Box(pipe, Z * 2, 0.06f, 0.06f, y: 0.34f),
            Zigzag(pipe, Z * 2, 0.34f, 12, 0.03f)).Turned(yaw: 90);
        // Two wires, at the left and right corners of one side, each 0.9 long to reach the
        // ceiling; the copy moved by Z * 2 serves the other side.
        var wires = Post(pipe, 0.015f, Height - TrussHeight).Moved(-X, 0, -Z).Row(2, X * 2);
        return Flat("Truss", Shapes.Combine(along.Moved(0, 0, -Z), along.Moved(0, 0, Z),
            across.Moved(-X, 0, 0), across.Moved(X, 0, 0), wires, wires.Moved(0, 0, Z * 2))).At(0, TrussHeight, FloorMiddle.Z);
    }
}
