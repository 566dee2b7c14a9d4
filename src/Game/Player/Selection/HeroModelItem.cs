/*
 * Pairs a hero's sex type with the resource path from which HeroSceneProvider loads him.
 */
namespace App.Player;

/// <summary>One hero to choose.</summary>
public sealed class HeroModelItem
{
    public SexType sexType = SexType.Man;
    public string heroTemplatePath = "";

    public SexType SexType => sexType;

    public string HeroTemplatePath => heroTemplatePath;
}
