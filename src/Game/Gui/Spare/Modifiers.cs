/*
 * Tells which scenes an object belongs to, through a component attached to it. SceneTypes passes
 * the question on to GetSceneTypes, which each subclass answers: with one fixed scene, or in
 * OnlyOptionableModifier with a list set from outside. Code that reads SceneTypes needn't know the
 * subclass.
 */
namespace App.GUI.GuiGenerating.Modifiers;

/// <summary>The scenes to which a part of the screens belongs.</summary>
public abstract class ModifierBase : Component
{
    public IEnumerable<SceneType> SceneTypes => GetSceneTypes();

    protected abstract IEnumerable<SceneType> GetSceneTypes();
}

public sealed class OnlyGameModifier : ModifierBase
{
    protected override IEnumerable<SceneType> GetSceneTypes() => [SceneType.Game];
}

public sealed class OnlyMenuModifier : ModifierBase
{
    protected override IEnumerable<SceneType> GetSceneTypes() => [SceneType.Menu];
}

public sealed class OnlyHairDressingModifier : ModifierBase
{
    protected override IEnumerable<SceneType> GetSceneTypes() => [SceneType.HairDressingMiniGame];
}

public sealed class OnlyAirTracksModifier : ModifierBase
{
    protected override IEnumerable<SceneType> GetSceneTypes() => [SceneType.AirTracksMinigame];
}

public sealed class OnlyPrisonFightModifier : ModifierBase
{
    protected override IEnumerable<SceneType> GetSceneTypes() => [SceneType.PrisonFightClub];
}

public sealed class OnlyOptionableModifier : ModifierBase
{
    /// <summary>
    /// Empty until filled, and then SceneTypes yields no scene at all.
    /// </summary>
    public SceneType[] sceneTypes = [];

    protected override IEnumerable<SceneType> GetSceneTypes() => sceneTypes;
}
