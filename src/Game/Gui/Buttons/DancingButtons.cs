/*
 * Sends the presses of the dancing game as messages, with each class supplying just its message ID
 * and AbstractMessageButton doing the sending. The symbol buttons share AbstractSymbolButton,
 * which moves the sending from the click to the first touch; the rest send on the click. None of
 * them gives a parameter, so a listener gets the button as sender and null as data.
 */
namespace App.GUI.Buttons;

using static MessageID.DancingMiniGame;

/// <summary>Counts from the moment it is touched: to a beat, letting go is too late.</summary>
public abstract class AbstractSymbolButton : AbstractMessageButton, IPointerDown
{
    /// <summary>
    /// Calls the base version by name, because the override below is empty and would send nothing.
    /// </summary>
    public void OnPointerDown(PointerEvent pointer) => base.OnPointerClick_Internal();

    /// <summary>
    /// Left empty so that letting go, which completes the click, does not send the message a second
    /// time.
    /// </summary>
    protected override void OnPointerClick_Internal() { }
}

public sealed class CircleButton : AbstractSymbolButton
{
    protected override string GetMessageId() => CirclePress;
}

public sealed class CrossButton : AbstractSymbolButton
{
    protected override string GetMessageId() => CrossPress;
}

public sealed class SquareButton : AbstractSymbolButton
{
    protected override string GetMessageId() => SquarePress;
}

public sealed class TriangleButton : AbstractSymbolButton
{
    protected override string GetMessageId() => TrianglePress;
}

public sealed class PlaySongButton : AbstractMessageButton
{
    protected override string GetMessageId() => PlayMusicPressed;
}

public sealed class BuySongButton : AbstractMessageButton
{
    protected override string GetMessageId() => BuyMusicPressed;
}

public sealed class DownloadSongButton : AbstractMessageButton
{
    protected override string GetMessageId() => DownloadMusicPressed;
}

public sealed class RefreshSongListButton : AbstractMessageButton
{
    protected override string GetMessageId() => RefreshSongListPressed;
}

/// <summary>
/// Sends another ID than DeleteCachedSongsConfirmationButton, so listeners can tell the request
/// from its confirmation.
/// </summary>
public sealed class DeleteCachedSongsButton : AbstractMessageButton
{
    protected override string GetMessageId() => DeleteCachedMusic;
}

public sealed class DeleteCachedSongsConfirmationButton : AbstractMessageButton
{
    protected override string GetMessageId() => DeleteCachedMusicConfirmed;
}

public sealed class BackToMusicMenuButton : AbstractMessageButton
{
    protected override string GetMessageId() => BackToMusicMenuPressed;
}

public sealed class LeaveDancingButton : AbstractMessageButton
{
    protected override string GetMessageId() => LeaveDancingPressed;
}

/// <summary>
/// This one, LeaveDancingButton and ExitDancingSceneButton each send their own ID, so they cannot
/// stand in for one another.
/// </summary>
public sealed class ExitDancingButton : AbstractMessageButton
{
    protected override string GetMessageId() => ExitDancingPressed;
}

public sealed class ExitDancingSceneButton : AbstractMessageButton
{
    protected override string GetMessageId() => ExitDancingScenePressed;
}
