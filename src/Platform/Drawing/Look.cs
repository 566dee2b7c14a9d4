namespace Platform.Drawing;

/// <summary>A material as one renderer shows it. Plain opaque surfaces have none: colour and sheen say it all.</summary>
/// <param name="Sheen">Above 0 the gloss, below 0 how much it glows.</param>
/// <param name="OnTop">Lies over the same mesh in another material.</param>
internal readonly record struct Look(
    Material? Surface, Vector4 Tint, float Sheen, float Cutoff, Vector2 Offset, BlendMode Blend, bool OnTop)
{
    /// <summary>For meshes that bring their whole look along.</summary>
    public static readonly Look Carried = new(null, Vector4.One, 0, 0, default, BlendMode.Opaque, false);

    /// <param name="onTop">Drawn over the same mesh in another material.</param>
    public static Look Of(Material material, MaterialOverrides? own = null, bool onTop = false)
    {
        Vector4 tint = own is null ? material.color : own.color * material.color;
        var glow = own?.glow ?? material.glow;
        var cutoff = own?.cutoff ?? material.cutoff;
        var blend = material.blend == BlendMode.Opaque && tint.W < 1 && cutoff == 0 ? BlendMode.Transparent : material.blend;
        var plain = material.IsPlain && blend == BlendMode.Opaque && !onTop;
        return new(plain ? null : material, tint, glow > 0 ? -glow : material.gloss, cutoff,
            own?.textureOffset ?? material.textureOffset, blend, onTop);
    }

    /// <summary>Differs in nothing but what each instance carries itself.</summary>
    public bool JoinsWith(in Look other) =>
        Surface == other.Surface && Cutoff == other.Cutoff && Offset == other.Offset
        && Blend == other.Blend && OnTop == other.OnTop;
}
