/*
 * Works in a fixed order: head and body first, then tattoos, then clothes, because each step uses
 * what the one before has made. FindBodyParts links them: it turns an item's place into parts of
 * the present body or head, which Paint covers with tattoos and BuildItem shows or hides and
 * borrows skin from. Painted skins are kept from one build to the next.
 */
namespace App.Clothing;

using static CustomizationItemTypes;

/// <summary>Dresses him as well, leaves out the parts of the body that are covered, and paints tattoos onto his skin.</summary>
public sealed class CustomDressedWrestlerBuilder(SceneObject skeleton, AssetsManager assetsManager)
    : CustomWrestlerBuilder(skeleton, assetsManager)
{
    /// <summary>Materials of clothes so named are bare skin.</summary>
    const string SkinMaterial = "Zero_skin";

    /// <summary>On what an item lies.</summary>
    static readonly Dictionary<CustomizationItemTypes, string[]> partNames = new()
    {
        [Elbow] = ["ch_elbow"],
        [Foot] = ["ch_foot", "ch_shin"],
        [Arms] = ["ch_arm"],
        [Torso] = ["ch_torso"],
        [Knees] = ["ch_knee"],
        [Shorts] = ["ch_pelvis"],
        [KShorts] = ["ch_pelvis", "ch_knee"],
        [Trousers] = ["ch_pelvis", "ch_shin", "ch_knee"],
        [TatooTorsoFront] = ["ch_torso"],
        [TattoTorsoBack] = ["ch_torso"],
        [TattoArm] = ["ch_torso", "ch_elbow"],
    };

    /// <summary>The skin of each part as it was painted last.</summary>
    readonly Dictionary<string, (List<TextureItem> Layers, Material Skin)> tattooed = [];

    public List<SceneObject> FindBodyParts(CustomizationItemTypes type)
    {
        // Hidden parts are found too, and a name that this body lacks is left out of the list.
        if (partNames.TryGetValue(type, out var names))
            return Body.Exists() ? [.. names.Select(name => MeshUtil.FindChildByName(name, Body)).OfType<SceneObject>()] : [];
        if (!Head.Exists())
            return [];
        // Only active parts count here, so a haircut that has hidden its ch_head part leaves a
        // later item of the same build another such part or none.
        return type switch
        {
            Haircut or TatooHead or TattoFace or Beard =>
                [.. Head.Children.Where(static part => part.Active && part.Name.Contains("ch_head")).Take(1)],
            CustomizationItemTypes.Head or Mask => [Head],
            _ => [],
        };
    }

    protected override void Assemble(CustomInfo info)
    {
        base.Assemble(info);
        // Must come before the clothes, whose bare skin is taken from the painted parts. Items of
        // equal zOrder keep the order of the list.
        Paint(info.ListItems.Select(static entry => entry.CustomItem).OfType<TextureItem>().OrderBy(static item => item.zOrder));
        foreach (var entry in info.ListItems)
            if (entry.CustomItem is CustomizationItem item)
                BuildItem(item, info, entry.HilightColor);
    }

    void Paint(IEnumerable<TextureItem> items)
    {
        // With a TatooTorsoFront of zOrder 1 and a TattoArm of zOrder 2, ch_torso gets both in
        // that order and ch_elbow only the second.
        var layers = new Dictionary<SceneObject, List<TextureItem>>();
        foreach (var item in items)
            if (item.diftexture != "")
                foreach (var part in FindBodyParts(item.CustomizationItemType))
                {
                    if (!layers.TryGetValue(part, out var over))
                        layers[part] = over = [];
                    over.Add(item);
                }
        foreach (var (part, over) in layers)
            part.Find<SkinnedMeshRenderer>()!.material = Painted(part, over);
    }

    /// <summary>Whoever only tries on a hat isn't tattooed anew.</summary>
    Material Painted(SceneObject part, List<TextureItem> layers)
    {
        if (tattooed.TryGetValue(part.Name, out var last) && last.Layers.SequenceEqual(layers))
            return last.Skin;
        // The tattoos go onto a copy, so that the part's own material doesn't gather them.
        var skin = part.Find<SkinnedMeshRenderer>()!.material.Copy();
        new TextureCombiner(skin, layers.ConvertAll(static item => new RenderChannel.PropertyChannel
        {
            tex = Resources.Load<Texture>(item.diftexture),
            texSpecular = item.specular == "" ? null : Resources.Load<Texture>(item.specular),
        })).Apply();
        tattooed[part.Name] = (layers, skin);
        return skin;
    }

    void BuildItem(CustomizationItem item, CustomInfo info, Color color)
    {
        // Visibility is asked first because Model already hangs what it makes on the root. An item
        // without a model returns before it can hide anything.
        if (!item.IsItemVisible(info.HeadDressType, info.PantsType) || Model(item, info).OrNull() is not { } model)
            return;
        // The first part lends its skin to the clothes, so the order in partNames matters:
        // trousers take that of ch_pelvis. The search includes inactive objects, since the loop
        // may just have hidden that part.
        var covered = FindBodyParts(item.CustomizationItemType);
        foreach (var part in covered)
            part.Active = item.noHideBody;
        // With its tattoos.
        var skin = covered.Count > 0 ? covered[0].FindBelow<SkinnedMeshRenderer>(includeInactive: true)!.material : null;
        foreach (var surface in model.FindAllBelow<SkinnedMeshRenderer>(includeInactive: true))
            surface.materials = Array.ConvertAll(surface.materials, material =>
                material.Name.Contains(SkinMaterial) ? skin ?? material : color == Color.White ? material : Dyed(material, item, color));
        item.SetMeshGameObject(model);
    }

    static Material Dyed(Material material, BaseItem item, Color color)
    {
        // Without a mask the colour goes to the whole material, and so it does, after the error,
        // when the mask can't be loaded.
        var dyed = material.Copy();
        var mask = item.MaskTexture == "" ? null : Resources.Load<Texture>(item.MaskTexture);
        if (mask is null && item.MaskTexture != "")
            Log.Error($"Texture {item.MaskTexture} is not loaded, applies empty texture! Item: {item.Name}");
        if (mask is null)
            dyed.color = color;
        else
            dyed.texture = new RenderChannel(material.texture ?? Blank(mask), [new() { texMask = mask, maskColor = color }]).Render();
        return dyed;
    }

    /// <summary>
    /// A canvas for materials without a texture, as large as the mask: 4 by 2 takes 8 white pixels.
    /// </summary>
    static Texture Blank(Texture like) =>
        new(like.Width, like.Height, [.. Enumerable.Repeat(Color.White.Packed, like.Width * like.Height)]);
}
