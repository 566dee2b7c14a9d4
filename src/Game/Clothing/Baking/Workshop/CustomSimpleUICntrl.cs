using static App.Clothing.CustomizationItem;

namespace App.Clothing;

/// <summary>A button for each place: it shows the next item there. Two boards show what the skin is painted with.</summary>
public sealed class CustomSimpleUICntrl : CustomizationController
{
    public MeshRenderer TexPlaneTorso = null!, TexPlaneHead = null!;

    /// <summary>After the last comes the first.</summary>
    public void NextItem(CustomizationItemTypes type)
    {
        var items = wrestler.Catalogue.FindItems(type);
        if (items.Count == 0)
            return;
        var current = Info.FindItemByType(type);
        Info.SetItemId(type, items[current is null ? 0 : (items.IndexOf(current) + 1) % items.Count].Id);
        BuildCurrentWrestler();
    }

    public void NextMass()
    {
        Info.BodyType = Info.BodyType switch { BodyTypes.Normal => BodyTypes.Fat, BodyTypes.Fat => BodyTypes.Slim, _ => BodyTypes.Normal };
        BuildCurrentWrestler();
    }

    public void NextHeight()
    {
        Info.StatureType = Info.StatureType switch
        {
            StatureType.Normal => StatureType.Tall,
            StatureType.Tall => StatureType.Small,
            _ => StatureType.Normal,
        };
        BuildCurrentWrestler();
    }

    /// <summary>Only shows and hides what belongs to some trousers; he keeps those that he wears.</summary>
    public void NextPants()
    {
        Info.SetCategory(Info.PantsType switch
        {
            BaseItem.ItemSubTypes.PantsMiddle => BaseItem.ItemSubTypes.PantsLong,
            BaseItem.ItemSubTypes.PantsLong => BaseItem.ItemSubTypes.PantsShort,
            _ => BaseItem.ItemSubTypes.PantsMiddle,
        });
        BuildCurrentWrestler();
    }

    protected override void BuildCurrentWrestler()
    {
        base.BuildCurrentWrestler();
        Show(TexPlaneTorso, CustomizationItemTypes.Torso);
        Show(TexPlaneHead, CustomizationItemTypes.TatooHead);
    }

    void Show(MeshRenderer plane, CustomizationItemTypes type)
    {
        if (wrestler.FindBodyParts(type) is [var part, ..])
            plane.material = new() { texture = part.FindBelow<SkinnedMeshRenderer>(includeInactive: true)!.material.texture };
    }
}
