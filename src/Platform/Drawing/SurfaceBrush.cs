using Platform.Graphics;
using static Platform.Graphics.GlDriver;

namespace Platform.Drawing;

/// <summary>Sets the graphics card up for one surface after another, in one pass through the world.</summary>
internal sealed unsafe class SurfaceBrush(SceneLight light, ShadowMap shadows, SolidDepth solids)
{
    const int ShadowSlot = 1, SolidSlot = 2;

    /// <summary>Metres beside what the camera knows of a room: the ends of its other walls are left out, too.</summary>
    const float WallDepth = 0.25f;

    /// <summary>Metres about somebody within which he carries things, and about the middle of a lorry to its ends.</summary>
    const float CarriedReach = 0.8f, VehicleReach = 6;

    /// <summary>
    /// Metres behind a wall in which people stay whole: in its doorway, and all who stand about a driver, for a cut goes on past the end
    /// of the house.
    /// </summary>
    const float Doorway = 0.9f, Street = 100;

    /// <summary>Metres by which awnings and balconies stand out from a house. Beside the eye of a driver they would look broken.</summary>
    const float Overhang = 1.4f;

    /// <summary>Every choice of the thirteen traits has its own program, made when it is first needed.</summary>
    const int Variants = 1 << 13;

    readonly ShaderProgram?[] programs = new ShaderProgram?[Variants];

    /// <summary>The pass for which each program was told last what holds for all of it.</summary>
    readonly int[] preparedFor = new int[Variants];

    ScenePass pass = null!;
    SurfaceTraits passTraits;
    int passNumber;
    readonly Vector4[] walls = new Vector4[2], cuts = new Vector4[2];
    float cutFloor;

    /// <summary>How the card was told to fill triangles, since the pass began.</summary>
    Filling? filling;

    readonly record struct Filling(bool OneSided, bool Blends, bool Adds, bool IsLifted, int Queue);

    public ShaderProgram Program { get; private set; } = null!;

    /// <summary>For what takes part in the shadows of this pass, if there are any.</summary>
    public SurfaceTraits Shadows { get; private set; }

    /// <summary>For what may be anywhere in this pass, if any are lit.</summary>
    public SurfaceTraits Lamps => light.HasLamps ? SurfaceTraits.Lamps : SurfaceTraits.None;

    /// <param name="isWhole">Also where the camera looks through walls.</param>
    public void Begin(ScenePass next, bool withShadows, bool isWhole = false)
    {
        pass = next;
        passNumber++;
        filling = null;
        Shadows = withShadows ? SurfaceTraits.Shadows : SurfaceTraits.None;
        GL.Enable(DepthTest);
        CutWalls(next.IsShadow || isWhole ? null : next.View.Camera.Cut, next.View.Eye);
        passTraits = next.IsShadow ? SurfaceTraits.DepthOnly
            : (QualitySettings.FineLighting ? SurfaceTraits.Fine : 0)
            | (cuts[0] != default || cuts[1] != default ? SurfaceTraits.Cut : 0);
    }

    /// <summary>Shadows can fall there. What lies farther off is cheaper without asking for them at every pixel.</summary>
    public SurfaceTraits ShadowsOn(in Bounds bounds) =>
        Shadows != 0 && shadows.Volume.Sees(bounds) ? Shadows : SurfaceTraits.None;

    /// <summary>Most things are out of the reach of every lamp, and cheaper without asking for them at every corner.</summary>
    public SurfaceTraits LampsOn(in Bounds bounds) =>
        !pass.IsShadow && light.Reaches(bounds) ? SurfaceTraits.Lamps : SurfaceTraits.None;

    /// <param name="oneSided">Triangles that turn their back are left out, unless the surface says otherwise.</param>
    public void Dip(SurfaceTraits traits, in Look look, bool oneSided = true)
    {
        var texture = look.Surface?.texture;
        if (texture is not null && (!pass.IsShadow || look.Cutoff > 0))
            traits |= SurfaceTraits.Textured | (look.Cutoff > 0 && !pass.IsShadow ? SurfaceTraits.Cutout : 0);
        if (look.Surface?.spot is not null && !pass.IsShadow)
            traits |= SurfaceTraits.Spot;
        if (look.Surface is { hasWindows: true } && !pass.IsShadow)
            traits |= SurfaceTraits.Windows;
        Use(traits | passTraits);
        Program.Set("tint", look.Tint);
        Program.Set("look", new Vector4(look.Sheen, look.Cutoff, look.Surface is { haze: false } ? 0 : 1,
            look.Surface is { covers: true } ? 1 : 0));
        if ((traits & SurfaceTraits.Textured) != 0)
        {
            GL.BindTexture(Texture2D, GpuTexture.IdOf(texture!));
            Program.Set("picturePart", new Vector4(look.Surface!.textureScale, look.Offset.X, look.Offset.Y));
        }
        oneSided &= look.Surface is not { doubleSided: true };
        if ((passTraits & SurfaceTraits.Cut) != 0)
            Program.Set("hidesBacks", oneSided && pass.IsInHouse ? 1f : 0f);
        Fill(look, oneSided && !pass.IsInHouse);
    }

    void Use(SurfaceTraits traits)
    {
        var index = (int)traits;
        var program = programs[index] ??= new("surface.glsl", traits.ToString().ToUpperInvariant().Split(", "));
        if (program != Program || preparedFor[index] != passNumber)
            program.Use();
        Program = program;
        if (preparedFor[index] == passNumber)
            return;
        preparedFor[index] = passNumber;
        program.Set("toPicture", Matrix4x4.CreateTranslation(pass.View.Eye) * pass.ToPicture);
        program.Set("eye", new Vector4(pass.View.Eye, 0));
        program.Set("picture", 0);
        if (pass.IsShadow)
            return;
        light.WriteTo(program);
        if ((traits & SurfaceTraits.Yielding) != 0)
        {
            program.Set("sight", new Vector4(Maths.SafeNormalize(pass.Sight), pass.Sight.Length()));
            program.Set("outlook", new Vector4(Maths.SafeNormalize(pass.Outlook), pass.Outlook.Length()));
            var hidden = pass.View.Camera.Hidden ?? default;
            program.Set("breadth",
                new Vector4(pass.View.Camera.SubjectBreadth, pass.View.Camera.KeptHeight - pass.View.Eye.Y, hidden.Openness, 0));
            var way = hidden.Middle - pass.View.Eye;
            program.Set("hidden", new Vector4(Maths.SafeNormalize(way), hidden.Radius / way.Length()));
            program.Set("edge", SeenFrom(pass.View.Eye, hidden.Edge));
        }
        if ((traits & SurfaceTraits.Shadows) != 0)
            shadows.WriteTo(program, ShadowSlot);
        if ((traits & SurfaceTraits.Soft) != 0)
            solids.WriteTo(program, SolidSlot, pass);
        if ((traits & SurfaceTraits.Windows) != 0)
            program.Set("windows", light.WindowLight);
        if ((traits & SurfaceTraits.Cut) != 0)
        {
            program.Set("cuts", cuts);
            program.Set("walls", walls);
            program.Set("opening", Opening(pass.View.Camera.Room, pass.View.Eye));
            program.Set("reach",
                pass.View.Camera.Foot is null ? new Vector4(CarriedReach, Doorway, 0, 0) : new(VehicleReach, Street, Overhang, 0));
            program.Set("spared", new Vector4(
                cutFloor, pass.Sight.X, pass.Sight.Z, pass.View.Camera.Room is null ? 0 : RoomSurround.Behind));
        }
    }

    void Fill(in Look look, bool oneSided)
    {
        var lifted = look.OnTop || look.Surface is { decal: true };
        var wanted = new Filling(oneSided, look.Blend != BlendMode.Opaque && !pass.IsShadow, look.Blend == BlendMode.Additive,
            lifted, lifted ? look.Surface?.queue ?? 0 : 0);
        if (wanted == filling)
            return;
        filling = wanted;
        Switch(CullFaces, oneSided);
        // Triangles run clockwise here, which the card calls the back. Upside down they run the other way.
        GL.CullFace(pass.IsFlipped ? Back : Front);
        Switch(Blending, wanted.Blends);
        GL.BlendFunc(SourceAlpha, wanted.Adds ? One : OneMinusSourceAlpha);
        GL.DepthMask(wanted.Blends ? (byte)0 : (byte)1);
        Switch(OffsetFill, lifted || pass.IsShadow);
        // What throws a shadow is moved away from the sun, or it would lie in its own. What lies on something is moved to the eye.
        if (pass.IsShadow)
            GL.PolygonOffset(1.5f, 2);
        else if (lifted)
            GL.PolygonOffset(-1, -2 - 4 * wanted.Queue);
    }

    void CutWalls(WallCut? found, Vector3 eye)
    {
        (walls[0], walls[1]) = found is { } cut ? (SeenFrom(eye, cut.First), SeenFrom(eye, cut.Second)) : default;
        // None when the eye is before it.
        for (var i = 0; i < cuts.Length; i++)
            cuts[i] = walls[i].W < 0 ? walls[i] : default;
        cutFloor = found?.Floor ?? 0;
    }

    /// <summary>Beyond it, dark walls hide what lies beside a room.</summary>
    static Vector4 Opening(Bounds? room, Vector3 eye)
    {
        const float everywhere = 1e6f;
        if (room?.Grown(WallDepth) is not { } inside)
            return new(-everywhere, -everywhere, everywhere, everywhere);
        var behind = new Vector3(RoomSurround.Behind);
        var (from, to) = (Vector3.Min(inside.Min - eye, -behind), Vector3.Max(inside.Max - eye, behind));
        return new(from.X, from.Z, to.X, to.Z);
    }

    static Vector4 SeenFrom(Vector3 eye, Plane wall) => new(wall.Normal, Plane.DotCoordinate(wall, eye));

    static void Switch(uint what, bool on) => (on ? GL.Enable : GL.Disable)(what);
}
