/*
 * Fills the panels with buttons from the catalogue once, in the first frame. After that each click
 * or slider move changes the shared Info and builds the wrestler anew from it.
 */
using static App.Clothing.CustomizationItem;
using static App.Clothing.CustomizationItemTypes;

namespace App.Clothing;

/// <summary>Every piece to choose from at a glance, sorted by the parts of the body, and a slider each for mass and height.</summary>
public sealed class CustomComplexUICntrl : CustomizationController
{
    /// <summary>Each gets a button for every piece that belongs there.</summary>
    public SceneObject clothesPanel = null!, headPanel = null!, legPanel = null!, armPanel = null!, bodyPanel = null!;

    public SceneObject buttonTemplate = null!;
    public Label textHeightValue = null!, textMassValue = null!;

    /// <summary>The sliders begin in their middle.</summary>
    protected override void OnFirstFrame()
    {
        // Comes first because it creates the Info that the slider handlers below write to.
        base.OnFirstFrame();
        Fill(bodyPanel, Head);
        Fill(clothesPanel, Torso, TatooTorsoFront, TattoTorsoBack);
        Fill(headPanel, Haircut, Beard, CustomizationItemTypes.Glass, TattoFace);
        Fill(armPanel, TattoArm, Arms, Elbow);
        Fill(legPanel, Trousers);
        // Calling the handlers sets label and Info together. Without the second call StatureType
        // would stay at its zero value, Small.
        OnSliderMassValueChanged(1);
        OnSliderHeightValueChanged(1);
    }

    public void OnButton(CustomizationItemTypes type, string id)
    {
        // A head goes through Info.Head, which also sets HeadId and RaceType; SetItemId would
        // leave both unchanged. If no head is found, the former id stays.
        if (type == Head)
            Info.Head = wrestler.Catalogue.FindHead(id);
        else
            Info.SetItemId(type, id);
        BuildCurrentWrestler();
    }

    public void OnSliderMassValueChanged(float value)
    {
        // The cast cuts off the fraction: 0.9 gives LIGHT and Slim, 1.9 gives MEDIUM and Normal.
        textMassValue.text = ValueToMassText((int)value);
        Info.BodyType = ValueToBodyType((int)value);
        BuildCurrentWrestler();
    }

    public void OnSliderHeightValueChanged(float value)
    {
        textHeightValue.text = ValueToHeightText((int)value);
        Info.StatureType = ValueToStatureType((int)value);
        BuildCurrentWrestler();
    }

    /// <summary>
    /// Whatever is neither 0 nor 1 counts as Fat, negative numbers too. ValueToMassText must keep
    /// the same cases, or the label contradicts the body.
    /// </summary>
    public static BodyTypes ValueToBodyType(int value) => value switch { 0 => BodyTypes.Slim, 1 => BodyTypes.Normal, _ => BodyTypes.Fat };

    public static StatureType ValueToStatureType(int value) =>
        value switch { 0 => StatureType.Small, 1 => StatureType.Normal, _ => StatureType.Tall };

    public static string ValueToMassText(int value) => value switch { 0 => "LIGHT", 1 => "MEDIUM", _ => "HEAVY" };

    public static string ValueToHeightText(int value) => value switch { 0 => "SHORT", 1 => "AVERAGE", _ => "TALL" };

    void Fill(SceneObject panel, params ReadOnlySpan<CustomizationItemTypes> types)
    {
        foreach (var type in types)
            foreach (var item in wrestler.Catalogue.FindItems(type))
            {
                // Each button is its own copy, and its handler keeps the type and item of its own
                // round of the loops.
                var button = buttonTemplate.Copy();
                button.FindBelow<Label>()!.text = item.Id;
                button.Find<Button>()!.Clicked.Add(() => OnButton(type, item.Id));
                panel.Children.Add(button);
            }
    }
}
