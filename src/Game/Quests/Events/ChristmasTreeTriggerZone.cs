/*
 * An interaction zone that registers itself on its first update, unless RegisterZone was called
 * earlier. OnFirstFrame only raises the flag that tells others it is initialized.
 */
namespace App.Quests;

/// <summary>Before the gift tree, where one asks it for gifts.</summary>
public sealed class ChristmasTreeTriggerZone : InteractiveShoppingZone, IOnStartInitialize
{
    bool m_IsRegisteredZone;

    public bool IsOnStartInitialized { get; private set; }

    public void OnStartInitialize() => IsOnStartInitialized = true;

    public void RegisterZone()
    {
        Register();
        m_IsRegisteredZone = true;
    }

    protected override void OnFirstFrame() => OnStartInitialize();

    protected override void OnUpdate()
    {
        // Checked on each update, so that the zone registers itself once and does so before the
        // base class handles the update.
        if (!m_IsRegisteredZone)
            RegisterZone();
        base.OnUpdate();
    }
}
