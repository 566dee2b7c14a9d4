using System.Collections.Concurrent;

namespace Engine.Rendering;

/// <summary>
/// The look of a surface. A plain colour will do wherever a material is asked for: <c>material = Palette.Brick</c>. Surfaces
/// that differ only in colour, gloss and glow are drawn together.
/// </summary>
public sealed class Material : Asset
{
    /// <summary>How transparent a pane is that lets all the light of its lamp through, see <see cref="hasWindows"/>.</summary>
    public const float LampShare = 0.25f;

    static readonly ConcurrentDictionary<Color, Material> plain = new();

    /// <summary>Multiplied with the colours of the mesh and of the texture.</summary>
    public Color color { get; set => Set(ref field, value); } = Color.White;

    public Texture? texture { get; set => Set(ref field, value); }

    public Vector2 textureScale { get; set => Set(ref field, value); } = Vector2.One;

    public Vector2 textureOffset { get; set => Set(ref field, value); }

    /// <summary>0 is lit by the world, 1 shines in its own colour, day and night.</summary>
    public float glow { get; set => Set(ref field, value); }

    /// <summary>
    /// 0 is chalk, 1 mirrors the sky and the sun. Where the texture covers less it is duller, unless that <see cref="hasWindows"/>. A
    /// glowing surface has none.
    /// </summary>
    public float gloss { get; set => Set(ref field, value); }

    public BlendMode blend { get; set => Set(ref field, value); }

    /// <summary>Pixels that cover less than this are left out; 0 keeps all.</summary>
    public float cutoff { get; set => Set(ref field, value); }

    public bool doubleSided { get; set => Set(ref field, value); }

    /// <summary>
    /// Among things that blend, higher ones are drawn later, whatever their distance; among decals, higher ones lie on top.
    /// </summary>
    public int queue { get; set => Set(ref field, value); }

    /// <summary>Lies flat on another surface and always wins against it: paint, marks, dirt.</summary>
    public bool decal { get; set => Set(ref field, value); }

    /// <summary>
    /// Only shows in a ball around one place, with a soft edge, and lays its texture across that: leads from the space of the
    /// renderer to one in which the ball has radius 1. None: it covers everything.
    /// </summary>
    public Matrix4x4? spot { get; set => Set(ref field, value); }

    /// <summary>Paints over the colours of the mesh; only light and dark are left of them: stone, ice.</summary>
    public bool covers { get; set => Set(ref field, value); }

    /// <summary>It is as solid as ever where its texture is a little transparent; at night lamps shine through there.</summary>
    public bool hasWindows { get; set => Set(ref field, value); }

    /// <summary>It gives way to the camera where its mesh does, as plain colours do: see <see cref="MeshEdits.Vanishing(Mesh)"/>.</summary>
    public bool yields { get; set => Set(ref field, value); }

    /// <summary>Fades into the haze with distance.</summary>
    public bool haze { get; set => Set(ref field, value); } = true;

    /// <summary>Written into the corners of merged geometry.</summary>
    internal bool IsBaked { get; set; }

    /// <summary>Changed after it had been baked.</summary>
    internal bool IsLively { get; private set; }

    internal static bool BakedOneChanged { get; set; }

    /// <summary>Nothing but colour, gloss and glow, which merged corners and single instances can carry.</summary>
    internal bool IsPlain => !IsLively && texture is null && blend == BlendMode.Opaque && cutoff == 0 && !doubleSided
        && queue == 0 && !decal && !covers && haze && spot is null;

    /// <summary>The one material of that plain colour. Take a <see cref="Copy"/> to change it.</summary>
    public static Material Plain(Color color) => plain.GetOrAdd(color, static color => new()
    {
        color = color,
        blend = color.A < 1 ? BlendMode.Transparent : BlendMode.Opaque,
    });

    public static implicit operator Material(Color color) => Plain(color);

    public Material Copy() => new()
    {
        Name = Name,
        color = color,
        texture = texture,
        textureScale = textureScale,
        textureOffset = textureOffset,
        glow = glow,
        gloss = gloss,
        blend = blend,
        cutoff = cutoff,
        doubleSided = doubleSided,
        queue = queue,
        decal = decal,
        covers = covers,
        hasWindows = hasWindows,
        haze = haze,
        yields = yields,
        spot = spot,
    };

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        if (IsBaked)
            IsLively = BakedOneChanged = true;
    }
}
