namespace App.Clothing;

/// <summary>Lets those who design clothes try them on somebody whom nobody has thought of before.</summary>
public class CustomizationController : Component
{
    public WrestlerCustomizationController wrestler = null!;

    protected CustomInfo Info
    {
        get => wrestler.CurrentInfo;
        private set => wrestler.CurrentInfo = value;
    }

    public void BuildRandomWrestler()
    {
        CreateRandomWrestler();
        BuildCurrentWrestler();
    }

    public void BuildUndressedWrestler()
    {
        Info.RemoveItemsType(CustomizationItemTypes.Torso);
        // And with them every other kind of trousers.
        Info.RemoveItemsType(CustomizationItemTypes.KShorts);
        BuildCurrentWrestler();
    }

    public void RandomColor()
    {
        foreach (var item in Info.ListItems)
            item.HilightColor = MeshUtil.GetRandomColor();
        BuildCurrentWrestler();
    }

    /// <summary>Begins with somebody whose build can be seen.</summary>
    protected override void OnFirstFrame()
    {
        CreateRandomWrestler();
        foreach (var type in (ReadOnlySpan<CustomizationItemTypes>)
            [
                CustomizationItemTypes.Torso, CustomizationItemTypes.TattoArm, CustomizationItemTypes.TatooTorsoFront,
                CustomizationItemTypes.TattoTorsoBack, CustomizationItemTypes.Haircut, CustomizationItemTypes.Beard,
            ])
            Info.RemoveItemsType(type);
        BuildCurrentWrestler();
    }

    protected virtual void BuildCurrentWrestler() => wrestler.Build();

    void CreateRandomWrestler() => Info = new RandomDressedWrestlerBuilder(wrestler.Catalogue).Build();
}
