/*
 * Names the message that each menu button sends when clicked; the click itself is handled in
 * AbstractMessageButton. MvcApp answers all of these messages except that of QualityLevelButton,
 * which is also the only one here to carry a parameter.
 */
namespace App.GUI.Buttons;

using static MessageID.InputSignal;

public sealed class GameSceneButton : AbstractMessageButton
{
    protected override string GetMessageId() => GameSceneClicked;
}

public sealed class OptionsButton : AbstractMessageButton
{
    protected override string GetMessageId() => OptionsClicked;
}

public sealed class PauseButton : AbstractMessageButton
{
    protected override string GetMessageId() => PauseClicked;
}

public sealed class ResumeButton : AbstractMessageButton
{
    protected override string GetMessageId() => ResumeClicked;
}

public sealed class ShowMainViewButton : AbstractMessageButton
{
    protected override string GetMessageId() => ShowMainViewClicked;
}

public sealed class ShowMapButton : AbstractMessageButton
{
    protected override string GetMessageId() => ShowMapClicked;
}

/// <summary>
/// Its ID, like that of SkillsButton, lies outside InputSignal and is therefore written with its
/// group.
/// </summary>
public sealed class PlayersGuideButton : AbstractMessageButton
{
    protected override string GetMessageId() => MessageID.Game.ShowPlayersGuide;
}

public sealed class SkillsButton : AbstractMessageButton
{
    protected override string GetMessageId() => MessageID.GUI.ShowSkills;
}

public sealed class NextWeaponButton : AbstractMessageButton
{
    protected override string GetMessageId() => NextWeaponClicked;
}

public sealed class QualityLevelButton : AbstractMessageButton
{
    /// <summary>0 to 3.</summary>
    public int qualityLevel;

    protected override string GetMessageId() => QualityLevelClicked;

    /// <summary>
    /// Travels boxed as object, so a listener must cast it back to int.
    /// </summary>
    protected override object GetParam() => qualityLevel;
}
